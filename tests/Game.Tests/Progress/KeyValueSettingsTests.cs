/*
 * Tests the settings kept as rows of key and value, and the jobs that write them. setValue changes
 * memory and marks the row, buildUpdateJobs turns marked rows into a group, and
 * createMissingRowsJobs inserts rows for keys not found. Jobs must be run through the database
 * before the table shows a change.
 */
namespace Game.Tests;

public sealed class KeyValueSettingsTests
{
    private const int Lang = (int)DeviceSettingKey.Lang;

    [Fact]
    public void Only_changed_values_are_written()
    {
        using SaveHost save = new();
        KeyValueSettings settings = save.Database.settingsDevice;
        // The value is the same as before, so nothing is marked.
        settings.setValue(Lang, "");
        Assert.Equal(0, settings.changedCount);
        settings.setValue(Lang, "Chinese");
        settings.setValue(Lang, "");
        settings.setValue(Lang, "English");
        settings.setValue((int)DeviceSettingKey.COUNT, "nowhere");
        // Three changes of one key count once, and the index COUNT is out of range and ignored.
        Assert.Equal(1, settings.changedCount);

        DatabaseJob[] jobs = save.DoGroup(settings.buildUpdateJobs(null)!);
        // One update stands between begin and commit, which makes 3. With nothing changed the
        // group still has those two, as the later length of 2 shows.
        Assert.Equal((3, 0), (jobs.Length, settings.changedCount));
        Assert.Equal(["English"], save.Rows("SELECT value FROM KeyValDevice WHERE key = 'Lang';"));
        Assert.Equal(2, settings.buildUpdateJobs(null)!.Length);
        Assert.Null(settings.getValue((int)DeviceSettingKey.None));
    }

    [Fact]
    public void The_first_of_several_rows_counts_and_missing_ones_are_made()
    {
        using SaveHost save = new();
        KeyValueSettings settings = new(0,
        [
            new() { rowid = 1, key = "Version", value = "1" }, new() { rowid = 7, key = "lang", value = "c" },
            new() { rowid = 8, key = "Lang", value = "a" }, new() { rowid = 9, key = "Lang", value = "b" },
        ]);
        // Keys must match in upper and lower case, so "lang" is passed over, and of the two "Lang"
        // rows the first counts.
        Assert.Equal("a", settings.getValue(Lang));
        DatabaseJob[] missing = save.DoGroup(settings.createMissingRowsJobs()!);
        Assert.Equal("INSERT INTO KeyValDevice (key, value) VALUES ('SelectedAccount', '');", missing[1].getStatement());
        // Only SelectedAccount is missing. The table already has three rows from the start, so the
        // new row gets rowid 4, which is put into the settings too.
        Assert.Equal((3, 4L, ""), (missing.Length, settings.getRow(2)!.rowid, settings.getValue(2)));
        Assert.Null(settings.createMissingRowsJobs());
    }

    [Fact]
    public void An_account_has_no_settings_yet()
    {
        // With an account id other than 0 no keys are known, so the given row is ignored and none
        // is missing.
        KeyValueSettings settings = new(4711, [new() { key = "Lang" }]);
        Assert.Null(settings.createMissingRowsJobs());
        Assert.Null(settings.getValue(Lang));
    }
}
