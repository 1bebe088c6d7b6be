namespace Game;

/// <summary>From which timing on a stunt is judged so, and what it brings.</summary>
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
