/*
 * Checks the end points of the curves that move the runner. Check passes each curve to the local
 * function Ends, with 1 for a movement that must arrive and 0 for one that must return to where it
 * began. The stunt jump is judged by its resulting height instead, because its end depends on
 * three other settings.
 */
namespace Game;

/// <summary>A movement that does not end where it should leaves the runner beside his lane or above the road.</summary>
public sealed class CurvesRule : IContentCheck
{
    public string Code => "C008";

    public void Check(ContentCheck check)
    {
        foreach (GeneralConfigsAsset configs in check.All<GeneralConfigsAsset>())
        {
            BasicRunnerSettings run = configs.BasicRunnerSettings;
            Ends("BasicRunnerSettings.LaneChangeMovementCurve", run.LaneChangeMovementCurve, 1);
            Ends("BasicRunnerSettings.LaneChangeJumpCurve", run.LaneChangeJumpCurve, last: 0);
            Ends("BasicRunnerSettings.JumpCurve", run.JumpCurve, last: 0);
            Ends("BasicRunnerSettings.PogostickJumpCurve", run.PogostickJumpCurve, last: 0);
            Ends("WallRunSettings.LaneChangeMovementCurve", configs.WallRunSettings.LaneChangeMovementCurve, 1);
            Ends("WallRunSettings.LaneChangeJumpCurve", configs.WallRunSettings.LaneChangeJumpCurve, last: 0);
            Ends("WallRunSettings.BottomBounceCurve", configs.WallRunSettings.BottomBounceCurve, last: 0);
            Ends("SuperHeroSettings.LaneChangeMovementCurve", configs.SuperHeroSettings.LaneChangeMovementCurve, 1);
            StuntVehicleSettings stunt = configs.stuntVehicleSettings;
            Ends("stuntVehicleSettings.stuntRampCurve", stunt.stuntRampCurve, 1);
            // The curve's end value scales the jump height: a ramp of 2 and a jump of 4 with an
            // end value of 0.5 need a flight height of 4, give or take 0.01.
            if (MathF.Abs(stunt.stuntRampHeight + stunt.stuntJumpHeight * stunt.stuntJumpCurve.At(1) - stunt.stuntFlyHeight) > 0.01f)
                check.Error(this, configs, "stuntVehicleSettings.stuntJumpCurve",
                    "the jump off the ramp must end at the height of the flight");

            // Reads the curve only at times 0 and 1, so its shape in between is free. The
            // comparison is exact: an end at 0.999 is reported where 1 is due.
            void Ends(string field, Curve curve, float last)
            {
                if (curve.Keys.Count == 0) check.Error(this, configs, field, "without points this curve moves nothing");
                else if (curve.At(0) != 0 || curve.At(1) != last)
                    check.Error(this, configs, field, "from time 0 to 1 this curve must lead from 0 to exactly " + (last == 0 ? "0" : "1"));
            }
        }
    }
}
