/*
 * Starts the game with a cloud that is slow, emptied or damaged and checks that the coins survive
 * and the start succeeds. PlayWith first creates a saved village, then a test spoils files with
 * Sleep, Damage or a deletion, and starts again. A new player has 50 coins, so 57 after
 * PlayWith(7) means that the save was kept, and 50 that a new village began. The test of the 15
 * seconds runs the program in its own process and reads the measured time from its output.
 */
using System.Diagnostics;
using Xunit.Sdk;

namespace Fenholt.Tests;

/// <summary>Whatever happens to the cloud, the player can enter his village.</summary>
public sealed class BadCloudTests : IDisposable
{
    readonly Device _device = new();

    public void Dispose() => _device.Dispose();

    /// <summary>Like a file on a network disk that has gone to sleep.</summary>
    [Theory]
    [InlineData("remote-config")]
    [InlineData("users")]
    [InlineData("accounts")]
    public async Task A_file_that_does_not_respond_delays_the_start_only_briefly(string file)
    {
        _device.Player = "Ada";
        await PlayWith(coins: 7);
        // Shortened after PlayWith, so that the preparation still runs with the usual patience.
        _device.Connection.Patience = TimeSpan.FromSeconds(0.2);
        Sleep(file == "remote-config" ? _device.RemoteConfigPath : PathOf(file));

        var (service, status) = await _device.Start();
        Assert.Equal((OperationEndStatus.Success, 57), (status, service.resources.tryGetResourceCount("coins")));
    }

    [Fact, Trait("Category", "Slow")]
    public void The_menu_opens_within_15_seconds_if_a_file_does_not_respond()
    {
        using var folder = new TempFolder();
        // The first start fills the cloud folder with the documents that are put to sleep below.
        // Its time does not matter.
        Start();
        folder.Write("cloud/fenholt/remote-config.json", "{}");
        foreach (var file in Directory.GetFiles(folder["cloud"], "*.json", SearchOption.AllDirectories))
        {
            var content = File.ReadAllBytes(file);
            Sleep(file);
            Assert.InRange(Start(), 1, 15_000);
            // The pipe must be deleted before the content is restored, because opening it for
            // writing would wait for a reader. Restoring also ensures that one file at a time is
            // asleep.
            File.Delete(file);
            File.WriteAllBytes(file, content);
        }

        long Start()
        {
            using var program = OwnProgram.Start("start", folder.Path);
            return long.Parse(program.StandardOutput.ReadToEnd());
        }
    }

    [Fact]
    public async Task The_village_is_uploaded_again_to_an_emptied_cloud()
    {
        await PlayWith(coins: 7);
        var document = PathOf("users");
        // Two levels above the document is the folder that holds the collections, so the others
        // vanish together with users.
        Directory.Delete(Path.GetDirectoryName(Path.GetDirectoryName(document)!)!, recursive: true);

        var (service, status) = await _device.Start();
        Assert.Equal((OperationEndStatus.Success, 57, false), (status, service.resources.tryGetResourceCount("coins"), _device.Window.Object.Active));
        // The document was deleted with its folder, so finding it here proves a new upload.
        Assert.Contains("57", File.ReadAllText(document));
    }

    /// <param name="part">A part of a valid document. Empty for the whole file.</param>
    [Theory]
    [InlineData("\"sync_timestamp\": ", "\"sync_timestamp\": { \"$double\": \"junk\" }, \"x\": ")]
    [InlineData("\"uid\": \"", "\"uid\": \"../../../evil")]
    [InlineData("\"user_heroes\"", "\"heroes\"")]
    [InlineData("\"user_progress\"", "\"user_progress\": [], \"x\"")]
    [InlineData("", "a folder")]
    [InlineData("{", "[{")]
    [InlineData("", "a link to itself")]
    public async Task A_damaged_document_in_the_cloud_does_not_replace_a_save_or_prevent_the_start(string part, string damage)
    {
        await PlayWith(coins: 7);
        Damage(PathOf("users"), part, damage);
        // The local save still exists here, so it must win over the damaged document.
        Assert.Equal(57, await Start());
        _device.Quit();
        // The start or Quit may have replaced the damaged document, so it is damaged again. Now
        // the save is deleted as well, and nothing valid is left to load: the player begins with
        // 50 coins, is told about the trouble, and the damaged document is kept as a .bak copy.
        Damage(PathOf("users"), part, damage);
        File.Delete(_device.SavePath);
        Assert.Equal(50, await Start());
        Assert.True(_device.SaveTrouble.Object.Active);
        // Looks for entries instead of files, because the damaged document may be a folder.
        Assert.NotEmpty(Directory.GetFileSystemEntries(Path.GetDirectoryName(PathOf("users"))!, "*.bak-*"));

        async Task<int> Start()
        {
            var (service, status) = await _device.Start();
            Assert.Equal((OperationEndStatus.Success, false), (status, _device.Window.Object.Active));
            return service.resources.tryGetResourceCount("coins");
        }
    }

    async Task PlayWith(int coins)
    {
        var (service, _) = await _device.Start();
        service.resources.tryIncreaseResourceCount("coins", coins);
        _device.Quit();
    }

    /// <summary>
    /// The documents of one player differ only in the name of the collection within the path.
    /// </summary>
    string PathOf(string collection) => _device.CloudDocument.Replace("users", collection);

    static void Damage(string path, string part, string damage)
    {
        if (part != "")
        {
            var text = File.ReadAllText(path);
            // Without this check, a renamed field would leave the document valid and the test
            // would prove nothing.
            Assert.Contains(part, text);
            File.WriteAllText(path, text.Replace(part, damage));
            return;
        }
        // A folder cannot be read as a file, and a link to itself cannot be resolved, so opening
        // either fails at once instead of waiting as in Sleep.
        File.Delete(path);
        if (damage == "a folder") Directory.CreateDirectory(path);
        else File.CreateSymbolicLink(path, path);
    }

    static void Sleep(string path)
    {
        if (OperatingSystem.IsWindows()) throw SkipException.ForSkip("Windows has no files that sleep.");
        File.Delete(path);
        // Opening a named pipe for reading blocks until somebody opens it for writing, which
        // nobody does here. The old file has to go first, because mkfifo refuses an existing path.
        Process.Start("mkfifo", [path]).WaitForExit();
    }
}
