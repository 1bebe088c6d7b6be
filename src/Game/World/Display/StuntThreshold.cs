namespace Game;

/// <summary>A judgement of stunts: from which timing on it holds, how it is shown, and what it brings.</summary>
public struct StuntThreshold()
{
    public float value;
    public float scoreMultStart;
    public float scoreMultEnd;
    public int textId;
    public string text = "";
    public Color32 textColor;
    public EffectId trailEffectType;
    public EffectId performedEffectType;
}
