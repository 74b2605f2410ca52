/*
 * Runs the user data service through repeated starts of one simulated device, whose save file at
 * SavePath outlives each start, so a later start reads what an earlier one wrote. Start returns a
 * service and a status. The tests change resources or the document through that service, let it
 * save, and compare the file or the next service with what they expect. The test framework creates
 * a new instance of the class for each test, so no save is shared between tests.
 */
using System.Globalization;

namespace Fenholt.Tests;

public sealed class UserDataAccessServiceTests : IDisposable
{
    readonly Device _device = new();

    public void Dispose() => _device.Dispose();

    [Fact]
    public async Task A_locked_save_is_neither_replaced_nor_moved()
    {
        await _device.Start();
        _device.Quit();
        // FileShare.None makes any other attempt to open the save fail. The start must then end
        // with FailedWithException instead of treating the unreadable save as a missing one.
        var held = File.Open(_device.SavePath, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        Assert.Equal(OperationEndStatus.FailedWithException, (await _device.Start()).Status);
        _device.Quit();
        // The lock ends after about 200 ms, while the next start is under way, so that start has
        // to outlast a short lock to end in success without showing the trouble message.
        _ = Task.Delay(200).ContinueWith(_ => held.Dispose());
        Assert.Equal((OperationEndStatus.Success, false), ((await _device.Start()).Status, _device.SaveTrouble.Object.Active));
        Assert.Empty(Directory.GetFiles(Path.GetDirectoryName(_device.SavePath)!, "*.bak-*"));
    }

    [Fact]
    public async Task A_save_behind_a_symbolic_link_stays_there()
    {
        if (OperatingSystem.IsWindows()) return;
        await _device.Start();
        var elsewhere = _device.SavePath + "-elsewhere";
        File.Move(_device.SavePath, elsewhere);
        File.CreateSymbolicLink(_device.SavePath, elsewhere);
        (await _device.Start()).Service.resources.tryIncreaseResourceCount("coins", 7);
        // No SaveData is called here, so the 57 coins, the 50 of a new player plus 7, must have
        // reached the file by the time Quit returns.
        _device.Quit();
        // Replacing the save by moving a new file onto its path would destroy the link, and
        // LinkTarget would then be null.
        Assert.Equal(elsewhere, new FileInfo(_device.SavePath).LinkTarget);
        Assert.Contains("57", File.ReadAllText(elsewhere));
    }

    [Fact]
    public async Task Saved_coins_are_there_at_the_next_start()
    {
        var (service, status) = await _device.Start();
        // The first start already writes the file, before any call of SaveData.
        Assert.Equal((OperationEndStatus.Success, true), (status, File.Exists(_device.SavePath)));
        Assert.True(service.progress.getCurrentChoosedHero()!.stats.damage > 0);
        var coins = service.resources.tryGetResourceCount("coins");

        service.resources.tryIncreaseResourceCount("coins", 7);
        service.saving.SaveData(sendSaveToServer: false);
        var (next, _) = await _device.Start();

        // The equal uid shows that the second start continued with the same user and did not
        // create a new one.
        Assert.Equal((coins + 7, service.dataAccessor.uid), (next.resources.tryGetResourceCount("coins"), next.dataAccessor.uid));
    }

    [Fact]
    public async Task Nothing_is_saved_while_a_level_prohibits_it()
    {
        var (service, _) = await _device.Start();
        var before = File.ReadAllText(_device.SavePath);
        service.resources.tryIncreaseResourceCount("coins", 7);

        service.saving.ProhibitDataSaving();
        service.saving.SaveData(sendSaveToServer: true);
        Assert.Equal(before, File.ReadAllText(_device.SavePath));

        // The 7 coins were held back, not dropped: they stayed in memory, and the first SaveData
        // after this call writes them.
        service.saving.AllowDataSaving();
        service.saving.SaveData(sendSaveToServer: false);
        Assert.NotEqual(before, File.ReadAllText(_device.SavePath));
    }

    [Fact]
    public async Task A_failed_save_is_reported_once()
    {
        var (service, _) = await _device.Start();
        File.Delete(_device.SavePath);
        // A folder that occupies the path of the save makes every attempt to write a file there
        // fail.
        Directory.CreateDirectory(_device.SavePath);
        Assert.True(IsToldAfterSave());
        Assert.False(IsToldAfterSave());

        Directory.Delete(_device.SavePath);
        // With the folder gone the save succeeds, so there is nothing to tell and the file exists
        // again.
        Assert.False(IsToldAfterSave());
        Assert.True(File.Exists(_device.SavePath));

        // Saves once and returns whether the message appeared. The click closes it and must come
        // last, or a message left open would look like a new one in the next call.
        bool IsToldAfterSave()
        {
            service.saving.SaveData(sendSaveToServer: false);
            var isTold = _device.SaveTrouble.Object.Active;
            Assert.Equal(isTold, _device.World.Time.IsPaused);
            _device.SaveTrouble.ButtonClicked();
            return isTold;
        }
    }

    [Fact]
    public async Task Without_a_network_the_last_balance_is_used()
    {
        await _device.Start();
        _device.Connection.IsOnline = false;

        var (service, status) = await _device.Start();

        Assert.Equal(OperationEndStatus.Success, status);
        Assert.NotNull(service.configs.getDayConfigData("map-1", "set-1", 9));
    }

    [Fact]
    public async Task The_save_of_another_user_is_moved_aside()
    {
        var (service, _) = await _device.Start();
        // The uid is changed in the document only, so at the next start the file seems to belong
        // to somebody else.
        service.userData!.uid = "another user";
        service.saving.SaveData(sendSaveToServer: false);

        var (next, status) = await _device.Start();

        Assert.Equal(OperationEndStatus.Success, status);
        Assert.NotEqual("another user", next.dataAccessor.uid);
        Assert.Contains("another user", File.ReadAllText(_device.SavePath + ".bak-1"));
    }

    [Fact]
    public async Task A_decimal_comma_changes_nothing()
    {
        // InvariantCulture is read-only, hence the clone. Under these separators 12.5 is written
        // as "12,5", and the text "12.5" is read as 125, so any conversion that depends on the
        // culture shows up as a wrong number.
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
            // A backup would mean that the start had rejected the save instead of reading it.
            Assert.False(File.Exists(_device.SavePath + ".bak-1"));
        }
        finally { CultureInfo.CurrentCulture = before; }
    }

    // The goals are 50 ms and 200 ms. A busy computer gets three times as long and several attempts.
    [Fact]
    public async Task The_document_loads_quickly()
    {
        await _device.Start();
        var folder = Path.GetDirectoryName(_device.SavePath)!;

        Assert.InRange(Best(() => LoadingTime.Measure(folder)), 0, 3 * 50);
        // Measures in a process of its own, so nothing is loaded or compiled beforehand. ReadToEnd
        // waits until the program closes its output, and a reported 0 fails the check.
        Assert.InRange(Best(() =>
        {
            using var program = OwnProgram.Start("load", folder);
            return long.Parse(program.StandardOutput.ReadToEnd());
        }), 1, 3 * 200);

        // The fastest of three attempts counts, because other work on the computer can only make a
        // run slower.
        static long Best(Func<long> measure) => Enumerable.Range(0, 3).Min(_ => measure());
    }
}
