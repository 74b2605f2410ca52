/*
 * Tests the download of a scene whose content is fetched separately from the required bundles, and
 * the button that restarts a stalled download. PackFair writes the content with a catalogue and
 * its hash, and StartFair begins the load. Some tests let it run to the end with Finish. Others
 * hold the connection with StopAtDownload, let game time pass with Wait and release it through the
 * returned action.
 */
namespace Fenholt.Tests;

public sealed class RemoteSceneTests : IDisposable
{
    const string Wrong = "Something went wrong while downloading. Restarting download";

    readonly PackedDevice _device = new();

    public RemoteSceneTests() => PackedDevice.PackFair(_device.Shipped, 1, "shipped");

    public void Dispose() => _device.Dispose();

    string[] Kept => Directory.GetFiles(_device["device/Cache/Content"]);

    [Fact]
    public void Only_the_first_start_downloads_the_content_of_a_scene()
    {
        var first = _device.StartFair();
        // Runs until the first message and releases the download at once, so that the progress
        // text is certain to be told.
        _device.StopAtDownload()();
        Finish(first);
        // The total comes from the bundle's length, a little over a hundred bytes, which is shown
        // as 0.1 kb.
        Assert.Contains(_device.Told, static told => told.Contains("/0.1kb.\nPlease do not close the game", StringComparison.Ordinal));
        Assert.Equal(2, Kept.Length);

        Finish(_device.StartFair(static network => network.FailNext = CloudCalls.All));
        // The failure was not used up, so the content came from the device without a call.
        Assert.Equal(CloudCalls.All, _device.Connection.FailNext);
        Assert.Empty(_device.Told);

        PackedDevice.PackFair(_device.Shipped, 2, "redrawn");
        var before = Kept;
        Finish(_device.StartFair());
        // Both kept files have new names and the total is still two, so the old ones were removed.
        Assert.Equal(2, Kept.Except(before).Count());
        Assert.Equal(2, Kept.Length);
    }

    /// <summary>The game can use the content that was shipped with it.</summary>
    [Theory]
    [InlineData("damaged", true)]
    [InlineData("forged list", false)]
    [InlineData("a list that leads elsewhere", true)]
    [InlineData("no network", false)]
    public void The_game_starts_despite_problems_with_the_content_of_a_scene(string fault, bool isRead)
    {
        PackedDevice.PackFair(_device.Cloud, 5, "replaced");
        File.WriteAllText(_device["secret"], "");
        if (fault == "damaged") File.WriteAllText(Path.Combine(_device.Cloud, "fair.bundle"), "junk");
        // A space at the end leaves valid JSON but no longer fits the hash. The list is refused
        // before its bundle is read, so no download error is told.
        if (fault == "forged list") File.AppendAllText(Path.Combine(_device.Cloud, "catalogue.json"), " ");
        // The list is genuine, but its bundle is in neither pack. The start has to keep trying
        // until the bundle is put back below.
        if (fault == "a list that leads elsewhere") File.Delete(Path.Combine(_device.Cloud, "fair.bundle"));
        if (fault == "a list that leads elsewhere") File.Delete(Path.Combine(_device.Shipped, "fair.bundle"));
        var start = _device.StartFair(network => network.IsOnline = fault != "no network");
        if (fault == "a list that leads elsewhere")
        {
            _device.RunUntil(() => _device.Told.Contains(Wrong));
            Assert.False(start.IsCompleted);
            PackedDevice.PackFair(_device.Cloud, 5, "replaced");
        }
        Finish(start);
        Assert.Equal(isRead, _device.Told.Contains(Wrong));
    }

    [Fact]
    public void The_restart_button_disappears_with_the_download()
    {
        var start = _device.StartFair();
        var goOn = _device.StopAtDownload();
        // Six seconds without progress are enough for the button to appear.
        _device.Wait(6);
        Assert.True(_device.StartAnew.but.Object.Active);
        goOn();
        Finish(start);
        // The button needs a further step to notice that the download is over.
        _device.Wait(0.1f);
        Assert.False(_device.StartAnew.but.Object.Active);
    }

    [Fact]
    public void A_stalled_download_can_be_restarted()
    {
        var start = _device.StartFair();
        var goOn = _device.StopAtDownload();
        var button = _device.StartAnew.but;
        // Between them, the two waits set the bounds: no button after 4 seconds, a button after 6.
        _device.Wait(4);
        Assert.False(button.Object.Active);
        _device.Wait(2);
        Assert.True(button.Object.Active);

        button.onClick.Invoke();
        Assert.False(button.Object.Active);
        Assert.Equal("Restarting download", _device.Told[^1]);
        _device.Wait(0.5f);
        // The connection is still held, so the new message comes from the new attempt and not from
        // arriving data.
        Assert.NotEqual("Restarting download", _device.Told[^1]);
        goOn();
        Finish(start);
    }

    /// <summary>The folder of a pack has spaces in its name.</summary>
    [Fact]
    public async Task Missing_escapes_in_an_address_are_restored()
    {
        Finish(_device.StartFair());
        var location = _device.Storage.Root.Child("ver 0.1.0 bundles pack").Child("fair.bundle").Location;
        var content = new CloudContent(_device.Content, _device.Platform);
        var addresses = new CloudStorageUrlCache(content);
        // Both requests begin before the world is stepped, since they finish only while it runs.
        // The second one makes the address known to the cache.
        var (exact, asked) = (content.GetDownloadUrlAsync(location), addresses.GetFirebaseUrl(location));
        _device.RunUntil(() => exact.IsCompleted && asked.IsCompleted);
        var address = await exact;
        Assert.Contains("%20", address);
        // An address whose %20 became a space is turned back into the exact one that was asked
        // for.
        Assert.Equal(address, addresses.GetWebRequestFunc(address.Replace("%20", " ")));
        // An address that the cache has not seen is returned unchanged, spaces included.
        Assert.Equal("file:///another file", addresses.GetWebRequestFunc("file:///another file"));
    }

    void Finish(Task<OperationEndStatus> start)
    {
        // Steps the world first; reading the result of an unfinished task would block the thread
        // that has to do the stepping.
        _device.RunUntil(() => start.IsCompleted);
        Assert.Equal(OperationEndStatus.Success, start.Result);
    }
}
