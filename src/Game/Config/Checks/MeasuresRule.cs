/*
 * Checks single numbers in the general configs that must stay above a lower bound. The lane width
 * has its own bound of 2, and the rest go through AboveZero, which builds the message from the
 * reason given to it.
 */
namespace Game;

/// <summary>Measures of the run that other measures rest on.</summary>
public sealed class MeasuresRule : IContentCheck
{
    public string Code => "C007";

    public void Check(ContentCheck check)
    {
        foreach (GeneralConfigsAsset configs in check.All<GeneralConfigsAsset>())
        {
            // Exactly 2 fails as well, since areas of two neighbouring lanes need more room than
            // that.
            if (configs.LaneWidth <= 2)
                check.Error(this, configs, nameof(configs.LaneWidth), "a stunt area reaches 2 to both sides: lanes that are no wider would share it");
            AboveZero(nameof(configs.LayerHeight), configs.LayerHeight, "everything would stand on the road");
            AboveZero(nameof(configs.FullHitThreshold), configs.FullHitThreshold, "every hit would count as one from the side");
            AboveZero("uiSettings." + nameof(UiSettings.MinimumPanelDisplayTime), configs.uiSettings.MinimumPanelDisplayTime, "a tap would close a panel before it is seen");
            AboveZero("uiSettings." + nameof(UiSettings.TutorialInputDisableTime), configs.uiSettings.TutorialInputDisableTime, "a tap would close a hint before it is seen");

            void AboveZero(string field, float value, string reason)
            {
                // The reason follows the words "or", so it must read as the end of that sentence.
                // A value of 0 is reported too.
                if (value <= 0) check.Error(this, configs, field, "this must be above 0, or " + reason);
            }
        }
    }
}
