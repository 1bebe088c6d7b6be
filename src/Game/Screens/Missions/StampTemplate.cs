namespace Game;

/// <summary>The place of one mission on a stamp card.</summary>
public sealed class StampTemplate : Component
{
    private const float ClaimDelay = 0.1f;

    public UiText StampNumberText = null!;
    public Node BGNormal = null!;
    /// <summary>For a mission that brings something for the house.</summary>
    public Node BGFixes = null!;
    /// <summary>Where an old stamp rests.</summary>
    public Node StampHolder = null!;
    public Node StampImage = null!;

    private int siblingIndex;

    public ClipPlayer? StampAnimation { get; private set; }

    public void SetupStamp(int missionIndex, bool helpsWithFixes, bool filled, bool animate)
    {
        StampAnimation = StampImage.Get<ClipPlayer>();
        StampNumberText.EdgeColor = Color.White;
        StampNumberText.Text = ByteOrderUtil.IntToText(missionIndex + 1);
        (helpsWithFixes ? BGFixes : BGNormal).Active = true;
        if (animate)
        {
            siblingIndex = Node.SiblingIndex;
            Delay(nameof(ClaimStamp), ClaimDelay);
            return;
        }
        StampImage.SetParent(StampHolder, keepWorld: true);
        StampImage.Active = filled;
        if (StampAnimation != null) StampAnimation.Enabled = false;
    }

    /// <summary>The new stamp comes down above all others.</summary>
    public void ClaimStamp()
    {
        if (Tools.FindComponentInParentHierarchy<StampCard>(Node, int.MaxValue).Live() is not { } card) return;
        StampImage.SetParent(card.NewStampPositioner.Child(siblingIndex), keepWorld: true);
        if (StampAnimation == null) return;
        StampAnimation.Play();
        StampImage.Active = true;
    }
}
