/*
 * Draws short readings over the picture and lets the user pick them, and their offset, from an
 * entry of the window. The choice is a list held in a button's customData: the entry edits it,
 * drawOnScreenTexts reads it, and Choose writes it to the preferences as numbers that
 * ReadOnScreenTexts can turn back into a list. Text lines are gathered in one builder and drawn as
 * a single label, while the spinner is drawn on its own.
 */
using System.Text;

namespace Game;

// Short texts that stay in the picture while the window is hidden, and the entry that chooses them.
public sealed partial class DebugWindow
{
    private const string OptionsKey = "DebugButton_OnScreenDisplayOptions", OffsetKey = "DebugButton_OnScreenDisplayOffsetY";

    private static readonly Color Chosen = new(0.3f, 0.7f, 0.3f);

    private readonly GuiStyle onScreenTextStyle = GuiStyle.Label with { Color = new Color(1, 0.2f, 0.2f), FontSize = 24, Bold = true };
    private float onScreenTextOffsetY = 20;

    /// <summary>The numbers are stored.</summary>
    private enum OnScreenText { Fps, LagDisplay, DistanceRan, Speed, ServerConnection, COUNT }

    /// <summary>
    /// Pieces that are no whole number are skipped, so the empty piece after the last comma adds
    /// nothing: "0,2," gives Fps and DistanceRan. Numbers are not compared with the enum, and
    /// drawOnScreenTexts draws nothing for one without a case.
    /// </summary>
    private static List<OnScreenText> ReadOnScreenTexts()
    {
        List<OnScreenText> texts = new(10);
        foreach (string piece in Preferences.GetText(OptionsKey).Split(','))
            if (int.TryParse(piece, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number))
                texts.Add((OnScreenText)number);
        return texts;
    }

    private void drawOnScreenTexts()
    {
        if (Main.instance == null) return;
        // This builder is shared and must be empty here, because its length decides below whether
        // a label is drawn and its whole text would be shown.
        StringBuilder text = MainBase.StringBuilder;
        int lines = 0;
        if (badLogs >= 1) Add("", badLogs);
        if (DebugButton_OnScreenDisplay?.customData is List<OnScreenText> chosen)
            foreach (OnScreenText kind in chosen)
                switch (kind)
                {
                    case OnScreenText.Fps:
                        text.Append("fps ");
                        // Without a live collector the line still appears, but with no number.
                        if (RenderTimeCollector.instance.Live() is { } collector) text.Append(ByteOrderUtil.FloatToFixed(collector.fps, 1));
                        text.Append('\n');
                        lines++;
                        break;
                    case OnScreenText.LagDisplay: drawLagSpinner(); break;
                    case OnScreenText.DistanceRan:
                        Add("dist ", GameStateFlags.GetRunStatistic(StatId.FreeRunDistanceRunned)
                            + GameStateFlags.GetRunStatistic(StatId.MissionDistanceRan));
                        break;
                    case OnScreenText.Speed: Add("speed ", GameStateFlags.GetRunStatistic(StatId.SpeedIncreaseCount) + 1); break;
                }
        // The height follows from the lines counted: three lines give 60. The spinner adds no
        // text, so alone it brings up no label.
        if (text.Length > 0) Gui.Label(new Rect(20, onScreenTextOffsetY, 20, lines * 20), TextUtil.TakeText(text), onScreenTextStyle);

        void Add(string name, int number)
        {
            text.Append(name).Append(number).Append('\n');
            lines++;
        }
    }

    /// <summary>The spinner turns evenly as long as the pictures come evenly.</summary>
    private void drawLagSpinner()
    {
        // Two turns for each unit of RealNow: at 0.125 the bar stands at 90 degrees. A screen 1500
        // wide gives a bar of 75 by 10.
        float width = Screen.Width / 20f, height = width / 7.5f, degrees = (float)(Time.RealNow * 720 % 360);
        Matrix4x4 kept = Gui.Matrix;
        // The order matters: the bar is first turned about the origin, the middle of its left
        // edge, then moved to its place, and only then put through the matrix in force before.
        // That matrix is set back afterwards, or later drawing would be turned too.
        Gui.Matrix = Matrix4x4.CreateRotationZ(float.DegreesToRadians(degrees)) * Matrix4x4.CreateTranslation(width, width, 0) * kept;
        Gui.Picture(new Rect(0, -height * 0.5f, width, height), backgroundTexture);
        Gui.Matrix = kept;
    }

    private void customGUI_OnScreenDisplay(DebugButton button)
    {
        // Read before the button can change it, so the call that handles the press still draws the
        // old layout and the rows change with the next one.
        bool unfolded = button.Expanded;
        if (Button(0, 140, "On Screen Texts")) button.Expanded = !button.Expanded;
        float y = 0;
        if (unfolded)
        {
            y += rowHeight;
            Gui.Label(At(0, 100, y), "offset");
            float offset = Gui.Slider(At(100, 100, y), onScreenTextOffsetY, min: 0, UnitsHigh);
            // Stored only when the slider has moved. The field keeps the fraction and the
            // preference loses it: 20.7 is stored as 20.
            if (offset != onScreenTextOffsetY)
            {
                onScreenTextOffsetY = offset;
                Preferences.Set(OffsetKey, (int)offset);
            }
            // The list must be in customData before the entry is unfolded, as nothing here creates
            // it.
            List<OnScreenText> chosen = (List<OnScreenText>)button.customData!;
            // The values must run from 0 without gaps and COUNT must stay last, or rows would be
            // missing or nameless.
            for (OnScreenText kind = 0; kind < OnScreenText.COUNT; kind++)
            {
                y += rowHeight;
                if (chosen.Contains(kind)) Gui.Color = Chosen;
                if (Button(0, 200, kind.ToString(), y)) Choose(chosen, kind);
                // Set back after each row, so that the green of a chosen text does not colour the
                // next one.
                Gui.Color = Color.White;
            }
        }
        advanceLayout(200, y + rowHeight);
    }

    private static void Choose(List<OnScreenText> chosen, OnScreenText kind)
    {
        // A new choice goes to the end of the list, so the texts are drawn in the order in which
        // they were chosen.
        if (!chosen.Remove(kind)) chosen.Add(kind);
        // Fps and DistanceRan are stored as "0,2,". A press on ServerConnection stores nothing and
        // instead flips the text node of the live UIController.
        if (kind != OnScreenText.ServerConnection) Preferences.Set(OptionsKey, string.Concat(chosen.Select(static text =>
            $"{(int)text},")));
        else if (UIController.instance.Live() is { } bar) bar.ConnectedToServerText.Node.Active = !bar.ConnectedToServerText.Node.Active;
    }
}
