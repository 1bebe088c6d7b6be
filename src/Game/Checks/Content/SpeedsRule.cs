/*
 * Checks in each GeneralConfigsAsset the number of speed steps and the speeds of three ways to
 * move. Speed does the latter, and reports at most one fault for each of them.
 */
namespace Game;

/// <summary>The runner moves in every mode, and becomes faster with each step.</summary>
public sealed class SpeedsRule : IContentCheck
{
    public string Code => "C011";

    public void Check(ContentCheck check)
    {
        foreach (GeneralConfigsAsset configs in check.All<GeneralConfigsAsset>())
        {
            if (configs.SpeedIncreaseSteps < 2)
                check.Error(this, configs, nameof(configs.SpeedIncreaseSteps), "the lowest and the highest speed are two steps at least");
            Speed("BasicRunnerSettings", configs.BasicRunnerSettings);
            Speed("WallRunSettings", configs.WallRunSettings);
            Speed("SuperHeroSettings", configs.SuperHeroSettings);

            void Speed(string field, BaseMovementSettings settings)
            {
                // The highest speed is compared only if the basic one is above zero. Equal speeds
                // pass: 10 and 10 are accepted, 10 and 8 are not.
                if (settings.MovementSpeed <= 0) check.Error(this, configs, field + ".MovementSpeed", "the runner would never move");
                else if (settings.MaxMovementSpeed < settings.MovementSpeed)
                    check.Error(this, configs, field + ".MaxMovementSpeed", "the runner would become slower with each step");
            }
        }
    }
}
