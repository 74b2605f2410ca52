/*
 * Checks which save wins when the one on a device and the one in the cloud differ, and when the
 * player is asked. Start completes a start, while BeginStart leaves it running, so that a test can
 * answer the question in the window. Quit saves and uploads if there is a connection; a start
 * without Quit before it resembles a killed game. Two devices that share a cloud and a player
 * stand for two computers of one person. A new player has 50 coins, on which the expected sums are
 * based.
 */
using System.Text.Json.Nodes;

namespace Fenholt.Tests;

/// <summary>One save on the device and one in the cloud, with the real services.</summary>
public sealed class SynchronizationTests : IDisposable
{
    readonly Device _device = new();

    public void Dispose() => _device.Dispose();

    [Fact]
    public async Task A_new_player_gets_a_document_without_a_question()
    {
        var (_, status) = await _device.Start();
        Assert.Equal((OperationEndStatus.Success, true, false), (status, File.Exists(_device.SavePath), _device.Window.Object.Active));
    }

    [Fact]
    public async Task Exiting_uploads_the_save()
    {
        await PlayAndSave(coins: 5);
        var uploaded = File.ReadAllBytes(_device.CloudDocument);
        _device.Quit();
        // Quitting writes the document again, even though it was uploaded a moment ago.
        Assert.NotEqual(uploaded, File.ReadAllBytes(_device.CloudDocument));
        uploaded = File.ReadAllBytes(_device.CloudDocument);

        await _device.Start();
        // If both copies agree, a start uploads nothing: the file in the cloud stays the same to
        // the byte.
        Assert.Equal(uploaded, File.ReadAllBytes(_device.CloudDocument));
        Assert.DoesNotContain("\"configs\"", File.ReadAllText(_device.CloudDocument));
    }

    /// <summary>Also after a clock was ten years ahead, and if everything happens within the 3 ms that timestamps can distinguish.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(87_600, false)]
    [InlineData(0, true)]
    public async Task Offline_progress_is_uploaded_without_a_question(double hoursAhead, bool inOneMoment)
    {
        // With a stopped clock, the sessions cannot be ordered by their times.
        if (inOneMoment) _device.StoppedClock = DateTimeOffset.UtcNow;
        _device.ClockError = TimeSpan.FromHours(hoursAhead);
        await PlayAndSave(coins: 5);
        _device.Quit();
        // The clock is corrected before the offline session. In the case with 87,600 hours, the
        // newer progress then has a much earlier time than the upload.
        _device.ClockError = TimeSpan.Zero;
        _device.Connection.IsOnline = false;
        var (service, _) = await _device.Start();
        service.resources.tryIncreaseResourceCount("coins", 5);
        _device.Quit();
        _device.Connection.IsOnline = true;

        var (next, status) = await _device.Start();

        Assert.Equal((OperationEndStatus.Success, false), (status, _device.Window.Object.Active));
        Assert.Equal(next.dataAccessor.sync_timestamp, CloudCopy()["sync_timestamp"]);
        // The 50 coins of a new player, 5 from the first session and 5 earned offline.
        Assert.Equal(60, CoinsInCloud);
    }

    /// <param name="hoursAhead">The clock error of the first computer.</param>
    /// <param name="wasOffline">Whether the first computer is played without a network in between.</param>
    [Theory]
    [InlineData(0, true, true)]
    [InlineData(0, true, false)]
    [InlineData(1, false, true)]
    [InlineData(-1, true, false)]
    public async Task Only_the_player_can_replace_the_progress_of_another_computer(double hoursAhead, bool wasOffline, bool takesCloud)
    {
        // The same player name on both devices gives them the same document in the cloud.
        using var other = new Device(sharingCloudWith: _device) { Player = "Ann" };
        (_device.Player, _device.ClockError) = ("Ann", TimeSpan.FromHours(hoursAhead));
        await _device.Start();
        _device.Quit();
        // The first device has not seen this upload of 5050 coins, so the progress of the two
        // computers is now divided.
        await Earn(other, 5000);
        if (wasOffline)
        {
            // Without a network, the 7 coins reach only the local save, and the cloud keeps 5050.
            _device.Connection.IsOnline = false;
            await Earn(_device, 7);
            _device.Connection.IsOnline = true;
        }
        var here = wasOffline ? 57 : 50;

        // Not awaited, because this start cannot complete before the question is answered.
        var start = _device.BeginStart();
        _device.RunUntil(() => _device.Window.Object.Active);
        // Nothing may be overwritten before the player has answered.
        Assert.Equal(5050, CoinsInCloud);
        // At equal days, the device's own save is preselected if it was played since; otherwise
        // the one in the cloud is.
        Assert.Same(wasOffline ? _device.Window.chooseLocalBut : _device.Window.chooseRemoteBut, _device.World.Interface.Selection.Now);
        Assert.Contains($"day 1\n{here} coins", _device.Window.localText.Phrase.Words());
        Assert.Contains("day 1\n5050 coins", _device.Window.remoteText.Phrase.Words());

        _device.Do(takesCloud ? _device.Window.ChooseRemoteSave : _device.Window.ChooseLocalSave);
        // Taking the cloud's save ends in a request to restart the game, while keeping the local
        // one lets the running start complete.
        _device.RunUntil(() => takesCloud ? _device.Host.WantsToRestart : start.IsCompleted);
        _device.Quit();
        Assert.Equal((takesCloud ? 5050 : here, takesCloud ? 5050 : here), (Coins(_device.SavePath), CoinsInCloud));
        // The save that was not chosen is kept as a backup on this device, even if it came from
        // the cloud.
        Assert.Equal(takesCloud ? here : 5050, Coins(_device.SavePath + ".bak-1"));
        // After the decision both copies agree, and the question does not return.
        await _device.Start();
        Assert.False(_device.Window.Object.Active);
    }

    /// <summary>
    /// Days count from 0 here and from 1 in the window: 4 is shown as "day 5". The clock is in
    /// seconds, so 18 * 3600 is 18:00, and no time is shown at 0. In the last two cases the cloud
    /// is a day behind, but its hero has more experience, which decides.
    /// </summary>
    [Theory]
    [InlineData(0, 4, 0, 0, "day 5\n")]
    [InlineData(0, 0, 18 * 3600, 0, "day 1, 18:00\n")]
    // After a defeat, the hero has won three days anew.
    [InlineData(4, 3, 0, 20, "day 4\n")]
    [InlineData(4, 3, 0, 5000, "day 4\n")]
    public async Task The_save_with_more_progress_is_preselected_even_if_it_is_older(int dayHere, int day, int clock, int experience, string words)
    {
        using var other = new Device(sharingCloudWith: _device) { Player = "Ann" };
        _device.Player = "Ann";
        (await _device.Start()).Service.PrepareSetTry("map-1", "set-1").BeginDay(dayHere);
        _device.Quit();
        var user = (await other.Start()).Service;
        user.progress.getCurrentChoosedHero()!.levelManager.AddXP(experience);
        var ahead = user.PrepareSetTry("map-1", "set-1");
        ahead.BeginDay(day);
        ahead.day_clock = clock;
        other.Quit();
        _device.Connection.IsOnline = false;
        // Makes the local save the newer one, so a choice by time would select the wrong button.
        await Earn(_device, 7);
        _device.Connection.IsOnline = true;

        _ = _device.BeginStart();
        _device.RunUntil(() => _device.Window.Object.Active);
        Assert.Contains(words, _device.Window.remoteText.Phrase.Words());
        Assert.Same(_device.Window.chooseRemoteBut, _device.World.Interface.Selection.Now);
    }

    [Fact]
    public async Task Playing_on_two_computers_at_the_same_time_leads_to_a_question()
    {
        // Uploads within the same 3 ms would have the same timestamp, but players are slower than that.
        using var other = new Device(sharingCloudWith: _device) { Player = "Ann", ClockError = TimeSpan.FromSeconds(-1) };
        _device.Player = "Ann";
        await _device.Start();
        await Earn(other, 5000);
        // This session began before the other computer's upload. Its exit must not replace the
        // 5050 coins; the decision is left to the next start.
        _device.Quit();
        Assert.Equal(5050, CoinsInCloud);

        _ = _device.BeginStart();
        _device.RunUntil(() => _device.Window.Object.Active);
    }

    [Fact]
    public async Task A_player_can_continue_on_another_computer()
    {
        using var other = new Device(sharingCloudWith: _device) { Player = "Ada" };
        _device.Player = "Ada";
        await _device.Start();
        // The second device gets a save of its own here, which is outdated as soon as the first
        // one plays on.
        await other.Start();
        var coins = await PlayAndSave(coins: 7);

        var start = other.BeginStart();
        other.RunUntil(() => other.Window.Object.Active);
        // Lets the first attempt to take the cloud's save fail. The window must then be there for
        // another try, and the game must not restart with a save it did not get.
        other.Connection.FailNext = CloudCalls.Function;
        other.Do(other.Window.ChooseRemoteSave);
        other.RunUntil(() => other.Window.Object.Active);
        Assert.False(other.Host.WantsToRestart);
        other.Do(other.Window.ChooseRemoteSave);
        other.RunUntil(() => other.Host.WantsToRestart);
        other.Quit();

        var (service, _) = await other.Start();
        Assert.Equal((coins, false), (service.resources.tryGetResourceCount("coins"), other.Window.Object.Active));
    }

    /// <summary>
    /// The cases are a missing file, a file that was cut off, and complete JSON that lacks required
    /// parts.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData("{ \"dataVersion\": \"0008\", \"user_progress\": { \"us")]
    [InlineData("{ \"dataVersion\": \"0008\", \"user_progress\": { \"user_inventory\": {} } }")]
    public async Task A_lost_or_broken_save_is_replaced_by_the_last_upload(string? broken)
    {
        var coins = await PlayAndSave(coins: 5);
        // The session is still open: quitting first would write the local save and upload it once
        // more.
        File.Delete(_device.SavePath);
        if (broken is not null) File.WriteAllText(_device.SavePath, broken);

        var (service, status) = await _device.Start();

        Assert.Equal((OperationEndStatus.Success, coins), (status, service.resources.tryGetResourceCount("coins")));
        // A missing file is replaced silently. Only a broken one is reported, and it is kept as a
        // backup.
        Assert.Equal(broken is not null, _device.SaveTrouble.Object.Active);
        if (broken is not null) Assert.Equal(broken, File.ReadAllText(_device.SavePath + ".bak-1"));
    }

    [Fact]
    public async Task An_older_version_does_not_overwrite_a_newer_save_in_the_cloud()
    {
        await PlayAndSave(coins: 5);
        _device.Quit();
        // Makes the copy in the cloud look as if a later version of the game had written it.
        var later = File.ReadAllText(_device.CloudDocument).Replace("\"v.0.1.0\"", "\"v.0.2.0\"");
        File.WriteAllText(_device.CloudDocument, later);

        // The second round shows that the refusal holds for later starts too, and not only when
        // the newer save is first met.
        for (var start = 0; start < 2; start++)
        {
            await Earn(_device, 1);
            Assert.Equal((true, false), (_device.SaveTrouble.Object.Active, _device.Window.Object.Active));
            Assert.Equal(later, File.ReadAllText(_device.CloudDocument));
        }

        // With the version of this game in the cloud again, the coins earned meanwhile conflict
        // with it and the usual question appears.
        File.WriteAllText(_device.CloudDocument, later.Replace("0.2.0", "0.1.0"));
        _ = _device.BeginStart();
        _device.RunUntil(() => _device.Window.Object.Active);
    }

    [Fact]
    public async Task A_day_can_be_continued_on_another_computer()
    {
        _device.Player = "Ada";
        using var other = new Device(_device) { Player = "Ada" };
        var today = (await _device.Start()).Service.PrepareSetTry("map-1", "set-1");
        today.BeginDay(2);
        (today.Memory["heap -113"], today.Memory["harvest"]) = ([2, 0.5f], []);
        _device.Quit();

        var there = (await other.Start()).Service.progress.CurrentTry!;
        // An entry with an empty list is kept as well, because its key alone carries information.
        Assert.Equal(["heap -113", "harvest"], there.Memory.Keys);
        Assert.Equal([2, 0.5f], there.Memory["heap -113"]);
    }

    [Fact]
    public async Task A_slow_upload_is_reported_and_still_completed()
    {
        var (service, _) = await _device.Start();
        using var log = new LogRecord();
        // Holds back the traffic until the returned action is called.
        var goOn = _device.Connection.Stop();
        _device.Do(() => service.saving.SaveData(sendSaveToServer: true));
        // Just long enough for the time limit of the upload to be exceeded.
        _device.Run(5.1f);

        Assert.Contains("Sync data cancelled. Execution is too long", log.Errors);
        // The cloud still has the document from the player's creation, whose timestamp is 0.
        Assert.Equal(0.0, CloudCopy()["sync_timestamp"]);
        // The report of the error does not withdraw the write: once the connection goes on, it
        // reaches the cloud.
        goOn();
        _device.Quit();
        Assert.Equal(service.dataAccessor.sync_timestamp, CloudCopy()["sync_timestamp"]);
    }

    [Fact]
    public async Task A_killed_game_recognises_its_own_upload()
    {
        await PlayAndSave(coins: 5);
        _device.Connection.IsOnline = false;
        await Earn(_device, 5);
        _device.Connection.IsOnline = true;
        // Uploads the offline progress, which gives 50 + 5 + 5 coins. The game is not quit
        // afterwards, so the next start must find out by itself that this upload was its own.
        await _device.Start();
        Assert.Equal(60, CoinsInCloud);
        _device.Run(1);

        var next = _device.BeginStart();
        // Waits for either outcome, so that an unwanted question ends the wait and fails the check
        // below.
        _device.RunUntil(() => next.IsCompleted || _device.Window.Object.Active);
        Assert.False(_device.Window.Object.Active);
    }

    [Fact]
    public async Task A_failed_upload_does_not_prevent_the_start()
    {
        var coins = await PlayAndSave(coins: 5);
        _device.Connection.IsOnline = false;
        await Earn(_device, 5);
        (_device.Connection.IsOnline, _device.Connection.FailNext) = (true, CloudCalls.Write);

        var (service, status) = await _device.Start();

        Assert.Equal((OperationEndStatus.Success, true), (status, service.initialized));
        // The cloud keeps the earlier number, without the coins earned offline.
        Assert.Equal(coins, CoinsInCloud);
    }

    [Fact]
    public async Task All_fields_stored_in_the_cloud_can_be_loaded_from_it()
    {
        var (service, _) = await _device.Start();
        service.GetMapData("map-1")!.units.initNewUnitStateData("woodcutter", 3, false).state_arguments["stateManager"] = "work forge-1 building";
        _device.Do(() => service.saving.SaveData(sendSaveToServer: true));
        _device.Quit();
        var sent = CloudCopy();
        // Forces the next start to build its document from the cloud alone.
        File.Delete(_device.SavePath);

        var (next, _) = await _device.Start();
        _device.Do(() => next.saving.SaveData(sendSaveToServer: true));
        _device.Quit();

        // These two parts differ between sessions even if nothing else does. They are removed only
        // from the expected copy, because the comparison, not being strict, permits additional
        // keys in the other one.
        sent.Remove("sync_timestamp");
        sent.Remove("app_engagement");
        Assert.Equivalent(sent, CloudCopy());

        var woodcutter = next.GetMapData("map-1")!.units.getAll().Values.Single();
        // The unit has no group, which may come back from the cloud as null or as empty text. Both
        // count as equal here.
        Assert.Equal(("work forge-1 building", ""), (woodcutter.state_arguments["stateManager"], woodcutter.group_attachment.attachment_type ?? ""));
        next.progress.Prices.InitRoulete("temp_buffs_roulette", RollType.Roll, 2, "gems");
        Assert.Equal(2, next.progress.Prices.GetCurrentPrice("temp_buffs_roulette", RollType.Roll));
    }

    /// <returns>The number of coins that the player has then.</returns>
    async Task<int> PlayAndSave(int coins)
    {
        // Saves and uploads without quitting, so the session stays open and callers decide how it
        // ends. Waiting for the write lets them read the cloud's file at once.
        var (service, _) = await _device.Start();
        service.resources.tryIncreaseResourceCount("coins", coins);
        _device.Do(() => service.saving.SaveData(sendSaveToServer: true));
        Assert.True(service.Cloud!.Database.WaitForPendingWrites(TimeSpan.FromSeconds(10)));
        return service.resources.tryGetResourceCount("coins");
    }

    /// <summary>
    /// Plays a complete session including its exit. Without a connection, the coins reach only the
    /// local save.
    /// </summary>
    static async Task Earn(Device device, int coins)
    {
        var (service, _) = await device.Start();
        service.resources.tryIncreaseResourceCount("coins", coins);
        device.Quit();
    }

    OrderedDictionary<string, object?> CloudCopy() => CloudJson.Read(File.ReadAllBytes(_device.CloudDocument));

    /// <summary>
    /// Reads the file anew at each use, so tests can compare values before and after a step.
    /// </summary>
    int CoinsInCloud => Coins(_device.CloudDocument);

    /// <summary>The coins in a save or in the cloud's copy.</summary>
    static int Coins(string path) => JsonNode.Parse(File.ReadAllText(path))!["resources"]!["coins"]!["value"]!.GetValue<int>();
}
