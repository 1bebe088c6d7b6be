/*
 * Tests the way of a save into the database and back, with the faults that can happen on it.
 * UserData makes an UpdateSaveDataJob that writes bytes, version, count and hash; a
 * ReadSaveDataJob checks them and passes good data on to the DataHandler, which must exist before
 * the read. Damage is done by plain SQL between the two. A read that fails leaves the player's
 * values as they were and reports why in done.
 */
using System.Security.Cryptography;
using System.Text;

namespace Game.Tests;

public sealed class SaveRecordTests
{
    private static ReadSaveDataJob Read(SaveHost save, long account = 1) => save.Do(new ReadSaveDataJob(account));

    [Fact]
    public void The_hash_covers_length_version_salt_and_data()
    {
        byte[] data = [1, 2, 3];
        // Length and version are four bytes each with the highest first, then the salt in UTF-16,
        // then the data.
        byte[] input = [0, 0, 0, 3, 0, 0, 0, 1, .. Encoding.Unicode.GetBytes("FenwoldSave"), .. data];
        byte[] hash = UpdateSaveDataJob.computeSaveHash(data, 1);
        Assert.Equal(SHA512.HashData(input), hash);
        Assert.True(ReadSaveDataJob.verifySaveHash(1, data, hash));
        // The version is part of the hash, so a record can't pass under another one. An empty hash
        // or missing data gives false and no exception.
        Assert.False(ReadSaveDataJob.verifySaveHash(2, data, hash));
        Assert.False(ReadSaveDataJob.verifySaveHash(1, data, []));
        Assert.False(ReadSaveDataJob.verifySaveHash(1, null, hash));
    }

    [Fact]
    public void A_save_is_there_at_the_next_start()
    {
        using TempFolder folder = new();
        using (SaveHost save = new(folder.Path))
        {
            UserData data = new();
            data.setInt(SaveItemId.Coins, 1234);
            // The job queues itself here, and the end of the host has to let it finish. With
            // execute false, as in other tests, the caller queues it.
            data.createSaveDataJob(0, 0, null, execute: true);
        }
        using SaveHost next = new(folder.Path);
        DataHandler handler = new Node("data").Add<DataHandler>();
        ReadSaveDataJob read = Read(next);
        Assert.Equal((DatabaseJobResult.Done, 1, 1), (read.done, read.version, read.generationCount));
        Assert.InRange(read.timestamp, Tools.getSecondsSinceEpoch() - 60, Tools.getSecondsSinceEpoch());
        Assert.Equal((1234, 1), (handler.userData.getInt(SaveItemId.Coins), handler.userData.generationCountLoaded));
    }

    /// <summary>The hash says nothing of the count.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(-2_147_483_600)]
    [InlineData(int.MaxValue)]
    public void The_players_own_save_is_read_whatever_its_count_says(int count)
    {
        using SaveHost save = new();
        DataHandler handler = new Node("data").Add<DataHandler>();
        UserData data = new();
        data.setInt(SaveItemId.Coins, 1234);
        save.Do(data.createSaveDataJob(0, 0, null, execute: false));
        // Written with the invariant culture, so that the minus sign is one that SQL understands.
        save.Do(new StatementJob(string.Create(CultureInfo.InvariantCulture, $"UPDATE SaveData SET generationCount = {count};")));
        Read(save);
        // The next save is newer again.
        Assert.Equal((1234, 1), (handler.userData.getInt(SaveItemId.Coins), handler.userData.generationCount));
    }

    [Theory]
    [InlineData(SaveItemId.MissionsClaimedCount, -1)]
    [InlineData(SaveItemId.MissionsCompletedCount, -2)]
    [InlineData(SaveItemId.Stunt_1_Level, -1)]
    public void A_number_that_makes_no_sense_breaks_nothing(SaveItemId key, int value)
    {
        // Made before there was a limit.
        UserData data = new();
        data.setInt(SaveItemId.Coins, 1234);
        data.setInt(key, value);
        // Makes sure that the bad value really is in the record. The data has to be made before
        // the PlayerHost, which loads the limits.
        Assert.Equal(value, data.getInt(key));
        using PlayerHost game = new();
        Assert.True(game.Saved.applySaveRecord(1, 0, 1, data.toBytes()));
        Assert.Equal(1234, game.Player.CurrentCoinAmount);
    }

    /// <summary>
    /// An empty table is no error, as for somebody who has never saved, so the job is Done and
    /// brings nothing. A missing table is a fault of the database and is marked apart from a
    /// damaged save by databaseFailed.
    /// </summary>
    [Theory]
    [InlineData("UPDATE SaveData SET generationCount = 9, rawData = zeroblob(447);", DatabaseJobResult.CustomCheckFailed)]
    [InlineData("UPDATE SaveData SET generationCount = 9, hash = NULL;", DatabaseJobResult.CustomCheckFailed)]
    [InlineData("UPDATE SaveData SET version = 0;", DatabaseJobResult.CustomCheckFailed)]
    [InlineData("DELETE FROM SaveData;", DatabaseJobResult.Done)]
    [InlineData("DROP TABLE SaveData;", DatabaseJobResult.PrepareFailed)]
    public void What_is_damaged_missing_or_unreadable_changes_no_value(string damage, DatabaseJobResult result)
    {
        using SaveHost save = new();
        DataHandler handler = new Node("data").Add<DataHandler>();
        UserData data = new();
        data.setInt(SaveItemId.Coins, 1234);
        save.Do(data.createSaveDataJob(0, 0, null, execute: false));
        save.Do(new StatementJob(damage));
        ReadSaveDataJob read = Read(save);
        Assert.Equal(result, read.done);
        Assert.Equal(result == DatabaseJobResult.PrepareFailed, read.databaseFailed);
        Assert.Equal((0, 0), (handler.userData.getInt(SaveItemId.Coins), handler.userData.generationCount));
    }

    /// <summary>
    /// The first has a hash that no longer fits, the second version 0. The last two carry a hash
    /// that fits, so they fail only later, one for its version 2 and one for data that is no save.
    /// </summary>
    [Theory]
    [InlineData("rawData = CAST('damaged' AS BLOB)")]
    [InlineData("version = 0, rawData = CAST('damaged' AS BLOB)")]
    [InlineData("version = 2, rawData = CAST('damaged' AS BLOB), hash = $hash2")]
    [InlineData("rawData = CAST('damaged' AS BLOB), hash = $hash1")]
    public void A_save_that_is_left_out_stays_beside_the_database(string damage)
    {
        using TempFolder folder = new();
        using SaveHost save = new(folder.Path);
        new Node("data").Add<DataHandler>();
        UserData data = new();
        data.setInt(SaveItemId.Coins, 1234);
        save.Do(data.createSaveDataJob(0, 0, null, execute: false));
        // Puts the real hash of the damaged bytes for version 1 or 2 in place of the marks,
        // written as a blob literal of SQLite.
        for (int version = 1; version <= 2; version++)
            damage = damage.Replace("$hash" + version, "x'" + Convert.ToHexString(
                UpdateSaveDataJob.computeSaveHash(Encoding.UTF8.GetBytes("damaged"), version)) + "'", StringComparison.Ordinal);
        save.Do(new StatementJob("UPDATE SaveData SET " + damage + ";"));
        List<string> log = [];
        Log.Received += entry => log.Add(entry.Text);
        Read(save);
        save.Host.Frame();
        string kept = Assert.Single(Directory.GetFiles(folder.Path, "*.damaged"));
        // The bytes are kept just as they stood in the table, so that a save could still be
        // rescued by hand.
        Assert.Equal("damaged", File.ReadAllText(kept));
        Assert.Contains("What the save held is kept in " + kept, log);
    }

    /// <summary>
    /// The damage needs at least 14 bytes: a record of 13 stays as it is and is read, one of 14 no
    /// longer fits its hash.
    /// </summary>
    [Theory]
    [InlineData(13, DatabaseJobResult.Done)]
    [InlineData(14, DatabaseJobResult.CustomCheckFailed)]
    public void A_save_can_be_damaged_on_purpose(int length, DatabaseJobResult result)
    {
        using SaveHost save = new();
        save.Do(new UpdateSaveDataJob(7, 2, 1, 1, new byte[length]) { CorruptRawData = true });
        // The callback is taken away, as there is no DataHandler in this test to receive the data.
        Assert.Equal(result, save.Do(new ReadSaveDataJob(7) { onDone = null }).done);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_save_that_could_not_be_written_is_told_and_made_again(bool async)
    {
        List<string> log = [];
        using SaveHost save = new();
        Log.Received += entry => log.Add(entry.Text);
        // The trigger makes the insert fail with a message of its own, which must turn up in the
        // log.
        save.Do(new StatementJob("CREATE TRIGGER T BEFORE INSERT ON SaveData BEGIN SELECT RAISE(FAIL, 'full'); END;"));
        DataHandler player = new Node("data").Add<DataHandler>();
        player.userData.setInt(SaveItemId.Coins, 1);
        Save();
        Assert.Contains("The save could not be written: full", log);

        save.Do(new StatementJob("DROP TRIGGER T;"));
        // No value is changed in between: the failed save must have left the data marked as
        // unsaved, or nothing would be written now.
        Save();
        Assert.False(player.userData.HasUnsavedChanges);
        // The one row has the number 1, so the failed attempt has used up none.
        Assert.Equal(["1"], save.Rows("SELECT generationCount FROM SaveData;"));

        void Save()
        {
            player.savePlayerData(false, false, false, async, false, false);
            // Both ways of saving are waited for, then one frame runs before the test looks at the
            // result.
            save.Finish();
            save.Host.Frame();
        }
    }

    [Fact]
    public void A_save_waits_until_a_backup_has_let_the_file_go()
    {
        using SaveHost save = new();
        SqliteConnection backup = new();
        // An exclusive transaction keeps other connections from writing until it ends.
        Assert.True(backup.open(save.Database.databasePath) && backup.runNonSelect("BEGIN EXCLUSIVE;", null));
        UserData data = new();
        UpdateSaveDataJob job = data.createSaveDataJob(0, 0, null, execute: true);
        // Gives the job time to meet the lock. Closing the connection ends the transaction, and
        // only then can Finish wait for the job to get through.
        Thread.Sleep(50);
        backup.close();
        save.Finish();
        Assert.Equal(DatabaseJobResult.Done, job.done);
    }
}
