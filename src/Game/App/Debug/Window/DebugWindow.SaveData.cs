/*
 * Draws the debug window entries that edit stored player values, wipe the save, flip the ad
 * switches, choose an A/B test group and record a cross-promo install. Each customGUI method draws
 * its controls at the current layout position, acts on a press in the same pass, and then calls
 * advanceLayout to reserve the room it used. What must last between passes sits in the button
 * (customData, Expanded, customInt) or, for the value editor, in static members.
 */
using Varnel.Database;

namespace Game;

// Entries that work on the save itself, and on what decides over the player's configuration.
public sealed partial class DebugWindow
{
    private const int Confirmations = 3;
    private const float EditorSize = 300;

    /// <summary>The editor of the save's values stays open from window to window.</summary>
    private static bool saveDataViewOpen;
    internal static Vector2 saveDataScrollPosition { get; set; }

    private void customGUI_ViewSaveData(DebugButton button)
    {
        float width = button.size.X + 10;
        // Button comes first in the condition, so it is drawn even when the press cannot take
        // effect.
        if (Button(0, width, button.text) && DataHandler.instance != null && Main.instance != null) saveDataViewOpen = !saveDataViewOpen;
        advanceLayout(width, rowHeight);
        // The open flag is static and can outlast the data handler, so the handler is looked up
        // again in every pass.
        if (!saveDataViewOpen || DataHandler.instance.Live() is not { } data) return;
        // The editor is drawn at x 10 whatever column its button stood in, so the layout moves
        // there before the editor's square is reserved.
        pos = pos with { X = 10 };
        DrawSaveValues(data.userData);
        advanceLayout(EditorSize, EditorSize);
    }

    /// <summary>Draws all rows, also those out of sight: a field is known by its place among the others.</summary>
    private void DrawSaveValues(UserValueStore saved)
    {
        // A fixed count that sets the scrolled height and is not derived from the enums. Row n
        // covers the span from n to n + 1 row heights, so 417 has room for rows 1 to 416; if the
        // three loops come to draw more, it has to grow.
        const int rows = 417;
        saveDataScrollPosition = Gui.BeginScroll(new Rect(10, pos.Y, EditorSize, EditorSize), saveDataScrollPosition,
            new Vector2(270, rowHeight * rows));
        int row = 0;
        // None and MAX only mark the ends and get no row. A typed number outside the range of int
        // is ignored, not cut down to fit.
        for (SaveItemId key = SaveItemId.None + 1; key < SaveItemId.MAX; key++)
            if (DrawValue(ref row, (int)key, key.ToString(), saved.getInt(key), out long typed)
                && typed is >= int.MinValue and <= int.MaxValue)
                saved.setInt(key, (int)typed);
        // Values under these ids are read and written as long, so whatever DrawValue accepts fits
        // without a range check.
        for (SaveStringId key = SaveStringId.None + 1; key < SaveStringId.MAX; key++)
            if (DrawValue(ref row, (int)key, key.ToString(), saved.getLong(key), out long typed)) saved.setLong(key, typed);
        for (StatId key = StatId.None + 1; key < StatId.MAX; key++)
            if (DrawValue(ref row, (int)key, key.ToString(), saved.getStat(key), out long typed)) saved.setStat(key, typed);
        Gui.EndScroll();
    }

    /// <summary>
    /// Returns true only if the text parses and differs from the stored value, so a pass without an
    /// edit writes nothing. Empty or unfinished text, such as a lone minus sign, fails to parse and
    /// leaves the value alone.
    /// </summary>
    private static bool DrawValue(ref int row, int number, string name, long value, out long typed)
    {
        // The row is passed by reference so that the count runs on through all three loops. It is
        // raised before use, which puts the first row one row height down.
        float y = ++row * rowHeight;
        Gui.Label(new Rect(0, y, 30, rowHeight), ByteOrderUtil.IntToText(number));
        Gui.Label(new Rect(30, y, 190, rowHeight), name);
        string text = Gui.TextField(new Rect(220, y, 80, rowHeight), value.ToString(CultureInfo.InvariantCulture));
        return long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out typed) && typed != value;
    }

    /// <summary>Clears the save after asking three times. The program ends with it, and the next start makes a new player.</summary>
    private void customGUI_ClearSave(DebugButton button)
    {
        // customData is null while idle and otherwise holds the presses still needed. Pressing
        // this button a second time calls the whole thing off.
        if (Button(0, 100, "Clear save data")) button.customData = button.customData is null ? Confirmations : null;
        if (button.customData is int left)
        {
            // Without a live database a press does not count, so the countdown cannot run out with
            // nothing cleaned.
            if (Button(110, 70, "Confirm " + ByteOrderUtil.IntToText(left)) && left > 0 && DatabaseBase._instance.Live() is { } database)
            {
                button.customData = left - 1;
                // left still holds the number from before this press: the presses see 3, 2 and 1,
                // and the third one wipes. customData is then 0, which keeps the row on screen but
                // makes further presses do nothing until it is closed.
                if (left == 1)
                {
                    database.CleanDatabase();
                    Preferences.DeleteAll();
                    Preferences.Save();
                }
            }
            if (Button(190, 60, "Cancel ")) button.customData = null;
        }
        advanceLayout(button.customData is null ? 110 : 250, rowHeight);
    }

    private void customGUI_CorruptSave(DebugButton button)
    {
        // Only the switch in button.Expanded changes here; this method does not touch the save.
        if (Button(0, 120, "corruptSave " + OnOff(button.Expanded))) button.Expanded = !button.Expanded;
        advanceLayout(120, rowHeight + 5);
    }

    private void customGUI_Ads(DebugButton button)
    {
        // Returning before advanceLayout means that the entry takes up no room while there are no
        // features.
        if (Settings.Features.Live() is not { } features) return;
        if (Button(0, 120, features.showAdsEnabled ? "Disable Ads" : "Enable Ads")) features.showAdsEnabled = !features.showAdsEnabled;
        if (Button(120, 160, "SimulateNoAds: " + (features.simulateNoAdsAvailable ? "ON" : "OFF")))
            features.simulateNoAdsAvailable = !features.simulateNoAdsAvailable;
        advanceLayout(120, rowHeight + 5);
    }

    private void customGUI_AbTestGroup(DebugButton button)
    {
        if (ResLoad.instance.Live() is not { } loader || loader.GeneralConfigs == null) return;
        AbTestGroup[] groups = loader.GeneralConfigs.GetPlatformAbTestGroups();
        Label(0, 100, "AB test group");
        if (Button(105, 200, abTestGroupLabel(groups, button.customInt))) button.Expanded = !button.Expanded;
        float y = 0;
        // Choices run from -1 for random through 0 for control to the number of groups, so two
        // groups give four rows.
        if (button.Expanded)
            for (int choice = -1; choice <= groups.Length; choice++)
            {
                y += rowHeight;
                if (!Button(60, 200, abTestGroupLabel(groups, choice), y)) continue;
                button.customInt = choice;
                Preferences.Set(AbTestGroupKey, choice);
                loader.ApplyAbTests();
                // The loop still draws the remaining rows in this pass, so y covers the full list;
                // the list is gone from the next pass on.
                button.Expanded = false;
            }
        advanceLayout(265, y + rowHeight);
    }

    /// <summary>
    /// Choice n stands for groups[n - 1]. A number beyond the list is shown as the last group: 5
    /// with three groups reads groups[2]. With no groups, any choice from 0 up is control, which
    /// also avoids indexing an empty array.
    /// </summary>
    private static string abTestGroupLabel(AbTestGroup[] groups, int choice)
    {
        if (choice < 0) return "random";
        if (choice == 0 || groups.Length == 0) return "control";
        AbTestGroup group = groups[Math.Min(choice, groups.Length) - 1];
        return group.groupName + " " + ByteOrderUtil.IntToText(group.percentageOfUsers) + "%";
    }

    private void customGUI_Analytics(DebugButton button)
    {
        if (Settings.Features == null) return;
        if (Button(0, 120, button.text)) button.Expanded = !button.Expanded;
        float y = 0;
        if (button.Expanded && DataHandler.instance.Live() is { } data)
        {
            y += rowHeight;
            bool installed = data.userData.getFlag(SaveFlagId.CrossPromoInstall);
            if (Button(Indent, 160, "cross promo " + OnOff(installed), y))
            {
                data.userData.setFlag(SaveFlagId.CrossPromoInstall, true);
                // installed was read before the flag was set, so only the press that turns the
                // flag on can send the event, and only with a user id initialized.
                if (!installed && Analytics.Instance.Live() is { userIdInitialized: not 0 } analytics)
                    analytics.TrySendCrossPromoInstall(new()
                    {
                        ["banner_id"] = "debug_window", ["campaign"] = "debug_window", ["type"] = "debug_window",
                        ["advertiser"] = "debug_window",
                    });
            }
            y += rowHeight;
            // This button has no effect: there is nothing to validate.
            Button(Indent, 160, "Validate IronSource", y);
        }
        advanceLayout(button.Expanded ? 30 : 125, y + rowHeight);
    }
}
