/*
 * Checks that lanes are wide enough and that other measures and the fade time of music are above
 * 0.
 */
namespace Game;

/// <summary>Measures and times that others rest on.</summary>
public sealed class MeasuresRule : IContentCheck
{
    public string Code => "C007";

    public void Check(ContentCheck check)
    {
        foreach (GeneralConfigsAsset configs in check.All<GeneralConfigsAsset>())
        {
            // A width of exactly 2 is already too narrow.
            if (configs.LaneWidth <= 2)
                check.Error(this, configs, nameof(configs.LaneWidth), "a stunt area reaches 2 to both sides: lanes must be wider");
            // The configs supply the measures together with the text that tells what happens
            // otherwise, so a measure added there is checked here without a change.
            foreach ((string field, float value, string otherwise) in configs.Measures)
                if (value <= 0) check.Error(this, configs, field, "this must be above 0, or " + otherwise);
        }
        foreach (AudioSystem audio in check.All<AudioSystem>())
            if (audio.fadeTime <= 0) check.Error(this, audio, nameof(audio.fadeTime), "this must be above 0, or music begins with a bang");
    }
}
