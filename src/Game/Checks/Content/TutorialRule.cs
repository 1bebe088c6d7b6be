/*
 * Looks up one state in each TutorialAsset and reports the asset unless that state ends the
 * tutorial and has a count of exactly 1.
 */
namespace Game;

/// <summary>The tutorial of the first run comes to its end.</summary>
public sealed class TutorialRule : IContentCheck
{
    public string Code => "C029";

    public void Check(ContentCheck check)
    {
        // A state that is not found fails the pattern as well.
        foreach (TutorialAsset asset in check.All<TutorialAsset>())
            if (asset.FindState(1, GlobalType.TutorialDoneTriggerStage0) is not { tutorialEnd: true, requiredCount: 1 })
                check.Error(this, asset, nameof(asset.tutorialStates),
                    "tutorial 1 must end with TutorialDoneTriggerStage0, met once, or it begins anew in every run");
    }
}
