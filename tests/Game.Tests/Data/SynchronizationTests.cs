namespace Fenholt.Tests;

/// <summary>One save on the device, one in the cloud: the real services over both.</summary>
public sealed class SynchronizationTests : IDisposable
{
    readonly Device _device = new();

    public void Dispose() => _device.Dispose();

    [Fact]
    public async Task A_new_player_gets_a_document_without_any_question()
    {
        var (_, status) = await _device.Start();
        Assert.Equal((OperationEndStatus.Success, true, false), (status, File.Exists(_device.SavePath), _device.Window.Object.Active));
    }

    [Fact]
    public async Task After_a_return_to_the_map_both_copies_are_equal()
    {
        await PlayAndSave(coins: 5);
        var uploaded = File.ReadAllBytes(_device.CloudDocument);
        _device.Quit();
        Assert.NotEqual(uploaded, File.ReadAllBytes(_device.CloudDocument));
        uploaded = File.ReadAllBytes(_device.CloudDocument);

        await _device.Start();
        Assert.Equal(uploaded, File.ReadAllBytes(_device.CloudDocument));
        Assert.DoesNotContain("\"configs\"", File.ReadAllText(_device.CloudDocument));
    }

    [Fact]
    public async Task A_newer_local_save_is_sent_without_a_question()
    {
        var (service, _) = await _device.Start();
        service.dataAccessor.sync_timestamp = 1;
        service.resources.tryIncreaseResourceCount("coins", 5);
        service.saving.SaveData(sendSaveToServer: false);

        var (next, status) = await _device.Start();

        Assert.Equal((OperationEndStatus.Success, false), (status, _device.Window.Object.Active));
        Assert.Equal(next.dataAccessor.sync_timestamp, CloudCopy()["sync_timestamp"]);
        Assert.True(next.dataAccessor.sync_timestamp > 1);
    }

    [Fact]
    public async Task A_newer_cloud_save_waits_for_the_player_who_keeps_the_local_one()
    {
        await PlayAndSave(coins: 5);
        ChangeCloudCopy(copy => copy["sync_timestamp"] = 3e17);

        var start = _device.BeginStart();
        _device.RunUntil(() => _device.Window.Object.Active);
        _device.Run(60);
        Assert.False(start.IsCompleted);
        Assert.Equal("Cloud save is younger than your local save. Do you want to load cloud save?", _device.Window.titleText.Phrase.Words());

        _device.Do(_device.Window.ChooseLocalSave);
        _device.RunUntil(() => start.IsCompleted);
        Assert.Equal((OperationEndStatus.Success, false, false), (await start, _device.Window.Object.Active, _device.Host.WantsToRestart));
        Assert.Equal(_device.Service.dataAccessor.sync_timestamp, CloudCopy()["sync_timestamp"]);
    }

    [Fact]
    public async Task A_game_goes_on_at_another_computer_of_the_same_player()
    {
        using var other = new Device(sharingCloudWith: _device) { Player = "Ada" };
        _device.Player = "Ada";
        await _device.Start();
        await other.Start();
        var coins = await PlayAndSave(coins: 7);

        var start = other.BeginStart();
        other.RunUntil(() => other.Window.Object.Active);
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

    [Theory]
    [InlineData(null)]
    [InlineData("{ \"dataVersion\": \"0008\", \"user_progress\": { \"us")]
    [InlineData("{ \"dataVersion\": \"0008\", \"user_progress\": { \"user_inventory\": {} } }")]
    public async Task A_lost_or_broken_save_is_replaced_by_the_last_upload(string? broken)
    {
        var coins = await PlayAndSave(coins: 5);
        File.Delete(_device.SavePath);
        if (broken is not null) File.WriteAllText(_device.SavePath, broken);

        var (service, status) = await _device.Start();

        Assert.Equal((OperationEndStatus.Success, coins), (status, service.resources.tryGetResourceCount("coins")));
        Assert.Equal(broken is not null, _device.SaveTrouble.Object.Active);
        if (broken is not null) Assert.Equal(broken, File.ReadAllText(_device.SavePath + ".bak-1"));
    }

    [Fact]
    public async Task A_slow_upload_is_told_of_and_still_arrives()
    {
        var (service, _) = await _device.Start();
        using var log = new LogRecord();
        _device.Connection.Latency = TimeSpan.FromMilliseconds(300);
        _device.Do(() => service.saving.SaveData(sendSaveToServer: true));
        _device.Run(5.1f);

        Assert.Contains("Sync data cancelled. Execution is too long", log.Errors);
        Assert.Equal(0.0, CloudCopy()["sync_timestamp"]);
        _device.Quit();
        Assert.Equal(service.dataAccessor.sync_timestamp, CloudCopy()["sync_timestamp"]);
    }

    [Fact]
    public async Task A_failed_upload_at_the_start_costs_nothing()
    {
        await PlayAndSave(coins: 5);
        ChangeCloudCopy(copy => copy["sync_timestamp"] = 1.0);
        _device.Connection.FailNext = CloudCalls.Write;

        var (service, status) = await _device.Start();

        Assert.Equal((OperationEndStatus.Success, true), (status, service.initialized));
        Assert.Equal(1.0, CloudCopy()["sync_timestamp"]);
    }

    [Fact]
    public async Task Everything_with_a_key_in_the_cloud_comes_back_from_there()
    {
        var (service, _) = await _device.Start();
        service.GetMapData("map-1")!.units.initNewUnitStateData("woodcutter", 3, false).state_arguments["stateManager"] = "work forge-1 building";
        _device.Do(() => service.saving.SaveData(sendSaveToServer: true));
        _device.Quit();
        var sent = CloudCopy();
        File.Delete(_device.SavePath);

        var (next, _) = await _device.Start();
        _device.Do(() => next.saving.SaveData(sendSaveToServer: true));
        _device.Quit();

        sent.Remove("sync_timestamp");
        sent.Remove("app_engagement");
        Assert.Equivalent(sent, CloudCopy());

        var woodcutter = next.GetMapData("map-1")!.units.getAll().Values.Single();
        Assert.Equal(("work forge-1 building", ""), (woodcutter.state_arguments["stateManager"], woodcutter.group_attachment.attachment_type ?? ""));
        next.progress.Prices.InitRoulete("temp_buffs_roulette", RollType.Roll, 2, "gems");
        Assert.Equal(2, next.progress.Prices.GetCurrentPrice("temp_buffs_roulette", RollType.Roll));
    }

    /// <returns>The coins that the player has then.</returns>
    async Task<int> PlayAndSave(int coins)
    {
        var (service, _) = await _device.Start();
        service.resources.tryIncreaseResourceCount("coins", coins);
        _device.Do(() => service.saving.SaveData(sendSaveToServer: true));
        Assert.True(service.Cloud!.Database.WaitForPendingWrites(TimeSpan.FromSeconds(10)));
        return service.resources.tryGetResourceCount("coins");
    }

    OrderedDictionary<string, object?> CloudCopy() => CloudJson.Read(File.ReadAllBytes(_device.CloudDocument));

    void ChangeCloudCopy(Action<OrderedDictionary<string, object?>> change)
    {
        var copy = CloudCopy();
        change(copy);
        File.WriteAllBytes(_device.CloudDocument, CloudJson.Write(copy));
    }
}
