namespace Game;

/// <summary>Obstacles are built for one jump: it clears the low ones with time to spare and never the high ones.</summary>
public sealed class JumpsRule : IContentCheck
{
    /// <summary>Where the feet of a runner must be to pass an obstacle of one and of two layers.</summary>
    private const float PassesOneLayer = 0.875f, PassesTwoLayers = 2.375f;
    private const AnimationClipType Landing = AnimationClipType.SHL_Part_3_Phase_1_Landing;
    private const float TakeOff = 0.2f, Spare = 0.5f;

    public string Code => "C012";

    public void Check(ContentCheck check)
    {
        foreach (GeneralConfigsAsset configs in check.All<GeneralConfigsAsset>())
        {
            float top = configs.BasicRunnerSettings.JumpHeight + TakeOff;
            if (top <= PassesOneLayer + Spare)
                check.Error(this, configs, "BasicRunnerSettings.JumpHeight", "this jump hardly clears a low obstacle");
            if (top >= PassesTwoLayers)
                check.Error(this, configs, "BasicRunnerSettings.JumpHeight", "this jump clears obstacles that one has to go round");
            if (configs.BasicRunnerSettings.LaneChangeJumpHeight >= 0.15f)
                check.Error(this, configs, "BasicRunnerSettings.LaneChangeJumpHeight", "lane changes would hop over holes");
        }
        foreach (CharacterInfoAsset characters in check.All<CharacterInfoAsset>())
            foreach (AnimationClipInfos rig in characters.animationClipInfos)
                if (rig.animClipInfos.ElementAtOrDefault((int)Landing - 1).animationClip.Live() is { Length: <= 0.25f })
                    check.Error(this, characters, "animationClipInfos[" + rig.rigType + "].animClipInfos[" + Landing + "]",
                        "a landing takes longer than 0.25 seconds, or it is never shown");
    }
}
