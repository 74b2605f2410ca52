/*
 * Tests how the game installs its required bundles at the start, from the cloud or from the
 * shipped pack, and keeps them in a cache. Each test writes packs with Pack, starts the simulated
 * device and then compares the messages told, the cached file names or the texts that Play reads.
 * Starts within a test share one device folder, so a later start finds what an earlier one cached.
 * The packs written between two starts decide what the later one has to fetch.
 */
using System.IO.Compression;
using static Fenholt.Tests.PackedDevice;

namespace Fenholt.Tests;

public sealed class PackTests : IDisposable
{
    const string Restarting = "Bundle \"level\" failed to load. Restarting";

    readonly PackedDevice _device = new();

    /// <summary>
    /// xUnit creates the class anew for each test case, so each begins with this shipped pack and
    /// an empty device.
    /// </summary>
    public PackTests() => Pack(_device.Shipped, (Music, 1, "song"), (Land, 1, "shipped"));

    public void Dispose() => _device.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_the_first_start_downloads_bundles(bool allAtOnce)
    {
        _device.StartToEnd(downloadAllAtOnce: allAtOnce);
        Assert.Equal("Starting load of music", _device.Told[0]);
        // A single bundle is not checked again after its download.
        Assert.StartsWith(allAtOnce ? "Loading game data. Progress: 100.0%" : "Loading level. Progress: ", _device.Told[^1]);
        // Play gives the text of the level first, then that of the music it depends on.
        Assert.Equal("shipped song", _device.Play());

        _device.StartToEnd(downloadAllAtOnce: allAtOnce, network: static network => network.FailNext = CloudCalls.All);
        // The prepared failure is still pending, which shows that the second start made no call to
        // the cloud.
        Assert.Equal(CloudCalls.All, _device.Connection.FailNext);
        Assert.Empty(_device.Told);
    }

    [Fact]
    public void An_update_downloads_only_changed_bundles_and_removes_the_old_ones()
    {
        _device.StartToEnd();
        // Music keeps version 1 and the level goes from 1 to 2. So music_1 stays in the cache
        // without a download, and level_2 takes the place of level_1.
        Pack(_device["packs/ver 0.1.1 bundles pack"], (Music, 1, "song"), (Land, 2, "new"));
        _device.StartToEnd("v.0.1.1");
        Assert.DoesNotContain("Starting load of music", _device.Told);
        Assert.Equal(["info.packconf", "level_2.bundle", "music_1.bundle"], _device.Cached);
        Assert.Equal("new song", _device.Play());
    }

    [Fact]
    public void A_rebuild_of_the_same_version_uses_its_new_pictures()
    {
        _device.StartToEnd();
        // The game version stays 0.1.0 and only the level's number rises, so the start must
        // compare bundle versions even when the game was not updated.
        Pack(_device.Shipped, (Music, 1, "song"), (Land, 3, "redrawn"));
        _device.StartToEnd();
        Assert.Equal("redrawn song", _device.Play());
    }

    [Fact]
    public void Operators_can_replace_a_pack()
    {
        // The cloud's pack has the same game version as the shipped one and is preferred to it.
        Pack(_device.Cloud, (Music, 5, "hymn"), (Land, 6, "replaced"));
        _device.StartToEnd();
        Assert.Equal("replaced hymn", _device.Play());

        Directory.Delete(_device.Cloud, recursive: true);
        // The new numbers 1 and 2 are lower than the cached 5 and 6, yet the bundles must be
        // replaced: a different version counts, not only a higher one.
        Pack(_device["packs/ver 0.1.1 bundles pack"], (Music, 1, "song"), (Land, 2, "new"));
        _device.StartToEnd("v.0.1.1");
        Assert.Equal("new song", _device.Play());
    }

    /// <summary>If the bundle in the cloud is unusable, the game uses the shipped one.</summary>
    [Theory]
    [InlineData("broken off")]
    [InlineData("something else")]
    [InlineData("far too large")]
    public void A_damaged_bundle_is_reported_and_replaced_by_the_shipped_one(string fault)
    {
        // Pack stores text uncompressed, so the file is longer than 200,000 bytes and a cut at
        // 100,000 loses its end. Play trims the dots, which leaves an empty level text.
        Pack(_device.Cloud, (Music, 5, "hymn"), (Land, 6, new string('.', 200_000)));
        var path = Path.Combine(_device.Cloud, "level.bundle");
        var whole = File.ReadAllBytes(path);
        if (fault == "far too large") Inflate(path);
        else File.WriteAllBytes(path, fault == "broken off" ? whole[..100_000] : new byte[1000]);

        _device.StartToEnd();
        Assert.Contains(Restarting, _device.Told);
        // Only the level falls back to the shipped pack; the music still comes from the cloud.
        Assert.Equal("shipped hymn", _device.Play());

        // With the cloud's file whole again, the next start must fetch it instead of staying with
        // the shipped level.
        File.WriteAllBytes(path, whole);
        _device.StartToEnd();
        Assert.Equal(" hymn", _device.Play());
    }

    [Fact]
    public void Files_of_a_bundle_cannot_be_written_outside_it()
    {
        Pack(_device.Cloud, (Music, 5, "hymn"), (Land, 6, "replaced"));
        using (var archive = ZipFile.Open(Path.Combine(_device.Cloud, "level.bundle"), ZipArchiveMode.Update))
            foreach (var name in new[] { "../../../evil", _device["evil"], "art/../../evil" })
                archive.CreateEntry(name).Open().Dispose();
        _device.StartToEnd();
        // The bundle is still installed and readable; the odd entries do not make it count as
        // damaged.
        Assert.Equal("replaced hymn", _device.Play());
        Assert.Empty(Directory.GetFiles(Path.GetTempPath(), "evil").Concat(Directory.GetFiles(_device[""], "evil", SearchOption.AllDirectories)));
    }

    [Fact]
    public async Task The_storage_serves_no_other_files_of_the_computer()
    {
        _device.StartToEnd();
        File.WriteAllText(_device["secret"], "");
        // A climbing path, one that passes through the cloud's folder first, and an absolute one.
        // The file exists, so the exception cannot come from its absence.
        foreach (var path in new[] { "../secret", "../cloud/../secret", _device["secret"] })
        {
            var asked = _device.Storage.GetBytesAsync(path);
            // The connection waits for frames of the world, so the world has to be stepped until
            // the answer is there; awaiting alone would not do that.
            _device.RunUntil(() => asked.IsCompleted);
            await Assert.ThrowsAsync<CloudException>(() => asked);
        }
    }

    [Fact]
    public void An_interrupted_download_continues_at_the_next_start()
    {
        Pack(_device.Cloud, (Music, 5, "hymn"), (Land, 6, new string('.', 1_000_000)));
        // The latency stretches the download over many steps, so that the device can quit while
        // the level is only partly there.
        _ = _device.Start(network: static network => network.Latency = TimeSpan.FromMilliseconds(300));
        _device.RunUntil(() => Unfinished() > 100_000);
        _device.Quit();
        var came = Unfinished();

        var start = _device.Start(network: static network => network.Latency = TimeSpan.FromMilliseconds(300));
        // Checked right after the start: the partial file must be at least as long as when the
        // device quit, so what had arrived was not thrown away.
        Assert.InRange(Unfinished(), came, 1_000_000);
        _device.Connection.Latency = TimeSpan.Zero;
        _device.RunUntil(() => start.IsCompleted);
        Assert.Equal(["info.packconf", "level_6.bundle", "music_5.bundle"], _device.Cached);
        Assert.Equal(" hymn", _device.Play());

        // Unfinished downloads lie beside the cached bundles with the ending .part. The sum is 0
        // while there is none.
        long Unfinished() => new DirectoryInfo(_device["device/Cache/Bundles"]).GetFiles("level*.part").Sum(static file => file.Length);
    }

    [Fact]
    public void The_start_waits_for_a_missing_bundle()
    {
        File.Delete(Path.Combine(_device.Shipped, "level.bundle"));
        var start = _device.Start();
        // Told leaves out a message equal to the one before it, so four entries mean that other
        // messages came between them and the load was tried repeatedly.
        _device.RunUntil(() => _device.Told.Count(static told => told == Restarting) == 4);
        Assert.False(start.IsCompleted);
        // The same start, still waiting, must notice the late bundle without being called again.
        Pack(_device.Shipped, (Music, 1, "song"), (Land, 1, "late"));
        _device.RunUntil(() => start.IsCompleted);
        Assert.Equal("late song", _device.Play());
    }

    [Fact]
    public void A_version_without_a_pack_does_not_start()
    {
        var start = _device.Start("v.0.2.0");
        _device.RunUntil(() => _device.Told.Count > 0);
        for (var look = 0; look < 100; look++) _device.RunUntil(static () => true);
        Assert.False(start.IsCompleted);
        Assert.Equal(["Failed to load data for your version of the game from remote.\nPlease download the latest version."], _device.Told);
    }

    [Theory]
    [InlineData("fails")]
    [InlineData("off")]
    public void The_first_start_works_with_a_bad_network(string kind)
    {
        // In the case "fails" the network is online but its calls fail; in "off" there is none.
        // Both must end with the shipped pack.
        _device.StartToEnd(network: network => (network.IsOnline, network.FailNext) = (kind != "off", CloudCalls.All));
        Assert.Equal("shipped song", _device.Play());
    }

    [Theory]
    [InlineData("deleted")]
    [InlineData("damaged")]
    public void A_damaged_cache_is_repaired(string fault)
    {
        _device.StartToEnd();
        if (fault == "deleted") Directory.Delete(_device["device/Cache"], recursive: true);
        else foreach (var name in _device.Cached) File.WriteAllText(Path.Combine(_device["device/Cache/Bundles"], name), "junk");
        // Played before the next start, so the running session must cope with the lost or damaged
        // cache by itself.
        Assert.Equal("shipped song", _device.Play());
        _device.StartToEnd();
        // The next start has to write the files again under the same names.
        Assert.Equal(["info.packconf", "level_1.bundle", "music_1.bundle"], _device.Cached);
        Assert.Equal("shipped song", _device.Play());
    }

    [Fact]
    public void A_dependency_stays_open_as_long_as_a_bundle_needs_it()
    {
        _device.StartToEnd();
        // A second bundle that also depends on the music. It reuses the level's file, and its name
        // begins like that of the music, so the two must not be confused in the cache.
        var other = new SceneBundleConfig("level", "Other", Music) { bundleName = "music-hall" };
        _device.Bundles.bundleCache!.SaveInCache(File.ReadAllBytes(Path.Combine(_device.Shipped, "level.bundle")), "1", other);
        _device.Bundles.LoadFromCacheWithAllDependencies(Land);
        _device.Bundles.LoadFromCacheWithAllDependencies(other);
        _device.Bundles.UnloadBundleWithAllDependencies(Land);
        // The music was opened first, as a dependency of the level, and stays open because the
        // other bundle still needs it.
        Assert.Equal([Music, other], _device.Bundles.Open);
        _device.Bundles.UnloadBundleWithAllDependencies(other);
        Assert.Empty(_device.Bundles.Open);
    }

    /// <summary>Writes a small file that unpacks to 300 MB.</summary>
    static void Inflate(string path)
    {
        File.Delete(path);
        using var archive = ZipFile.Open(path, ZipArchiveMode.Create);
        using var entry = archive.CreateEntry("art/level.txt", CompressionLevel.Fastest).Open();
        var zeros = new byte[1 << 20];
        // 300 blocks of 1 MiB zeros compress to very little, so only the unpacked size is
        // excessive.
        for (var i = 0; i < 300; i++) entry.Write(zeros);
    }
}
