using System.Diagnostics;
using System.Globalization;
using Fenholt.Startup;

namespace Game.Tests.Data;

public sealed class UserDataAccessServiceTests : IDisposable
{
    readonly Device _device = new();

    public void Dispose() => _device.Dispose();

    [Fact]
    public async Task What_was_earned_is_there_at_the_next_start()
    {
        var (service, status) = await _device.Start();
        Assert.Equal((OperationEndStatus.Success, true), (status, File.Exists(_device.SavePath)));
        Assert.True(service.progress.getCurrentChoosedHero()!.stats.damage > 0);
        var coins = service.resources.tryGetResourceCount("coins");

        service.resources.tryIncreaseResourceCount("coins", 7);
        service.saving.SaveData(sendSaveToServer: false);
        var (next, _) = await _device.Start();

        Assert.Equal((coins + 7, service.dataAccessor.uid), (next.resources.tryGetResourceCount("coins"), next.dataAccessor.uid));
    }

    [Fact]
    public async Task Nothing_is_saved_while_a_level_forbids_it()
    {
        var (service, _) = await _device.Start();
        var before = File.ReadAllText(_device.SavePath);
        service.resources.tryIncreaseResourceCount("coins", 7);

        service.saving.ProhibitDataSaving();
        service.saving.SaveData(sendSaveToServer: true);
        Assert.Equal(before, File.ReadAllText(_device.SavePath));

        service.saving.AllowDataSaving();
        service.saving.SaveData(sendSaveToServer: false);
        Assert.NotEqual(before, File.ReadAllText(_device.SavePath));
    }

    [Fact]
    public async Task Without_a_network_the_last_balance_goes_on()
    {
        await _device.Start();
        _device.Connection.IsOnline = false;

        var (service, status) = await _device.Start();

        Assert.Equal(OperationEndStatus.Success, status);
        Assert.NotNull(service.configs.getDayConfigData("map-1", "set-1", 9));
    }

    [Fact]
    public async Task A_save_of_somebody_else_is_set_aside()
    {
        var (service, _) = await _device.Start();
        service.userData!.uid = "somebody else";
        service.saving.SaveData(sendSaveToServer: false);

        var (next, status) = await _device.Start();

        Assert.Equal(OperationEndStatus.Success, status);
        Assert.NotEqual("somebody else", next.dataAccessor.uid);
        Assert.Contains("somebody else", File.ReadAllText(_device.SavePath + ".bak-1"));
    }

    [Fact]
    public async Task A_decimal_comma_changes_nothing()
    {
        var comma = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        comma.NumberFormat.NumberDecimalSeparator = ",";
        comma.NumberFormat.NumberGroupSeparator = ".";
        var before = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = comma;
        try
        {
            var (service, _) = await _device.Start();
            service.dataAccessor.sync_timestamp = 0.5;
            service.progress.getHero("warrior")!.hp = 12.5f;
            service.saving.SaveData(sendSaveToServer: false);
            var (next, _) = await _device.Start();

            Assert.True(next.dataVerCheck.isConfigVersionActual());
            Assert.Equal(12.5f, next.progress.getHero("warrior")!.hp);
            Assert.False(File.Exists(_device.SavePath + ".bak-1"));
        }
        finally { CultureInfo.CurrentCulture = before; }
    }

    [Fact]
    public async Task Loading_the_whole_document_takes_no_time_that_a_player_would_notice()
    {
        await _device.Start();
        await _device.Start();
        _device.Connection.IsOnline = false;

        var watch = Stopwatch.StartNew();
        await _device.Start();

        Assert.True(watch.ElapsedMilliseconds < 250, $"{watch.ElapsedMilliseconds} ms");
    }
}
