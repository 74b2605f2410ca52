/*
 * Checks the local save file: what is written, what is read back, and what happens to a file that
 * cannot be used. The tests write a document with the saver, sometimes damage the text or bytes on
 * disk, and load it again. Loading gives null for an invalid file, which DeleteData then moves to
 * a backup. The last test kills a separate process that runs SavingProgram while it saves.
 */
using System.Text;

namespace Fenholt.Tests;

public sealed class SaveFileTests : IDisposable
{
    readonly TempFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>
    /// Creates a new saver at each use, so a document loaded through it comes from the disk and not
    /// from the memory of the saver that wrote it.
    /// </summary>
    UserDataLocalSaverAndLoader Save => SavingProgram.SaveIn(_folder.Path);
    string SavePath => _folder["UserData.txt"];

    [Fact]
    public async Task A_saved_document_can_be_loaded()
    {
        var document = UserDocuments.Complete(new()
        {
            sync_timestamp = 202612312359599999,
            all_pass_duration = float.NaN,
            creationTime = new SavableTimestamp(600, 500),
            configs = new() { items = new() { ["axe"] = new WeaponItemDataConfig { condition = 3 }, ["fuel"] = new ItemDataConfig() } },
            user_progress = new()
            {
                maps = new() { ["map-1"] = new() { user_structures = new() { ["forge-1"] = new ProdBuildingData { prod_progress = 7 }, ["tent-1"] = new() } } },
            },
        });

        var save = Save;
        save.setUserData(document);
        save.SaveDataLocally();
        var text = File.ReadAllText(SavePath);
        var read = (await Save.LoadLocalData())!;

        // Splitting gives one piece more than there are occurrences. Two are expected, for the axe
        // and the forge; the fuel and the tent have the base type of their dictionary and need no
        // type name.
        Assert.Equal(2, text.Split("\"$type\"").Length - 1);
        Assert.Contains("\"dataVersion\":\"0008\"", text);
        Assert.DoesNotContain("email", text);
        Assert.DoesNotContain('\n', text);
        // The duration was NaN, which JSON cannot express as a number, and comes back as 0.
        Assert.Equal((202612312359599999, 0, new SavableTimestamp(600, 500)), (read.sync_timestamp, read.all_pass_duration, read.creationTime));
        Assert.Equal(3, Assert.IsType<WeaponItemDataConfig>(read.configs!.items!["axe"]).condition);
        var structures = read.user_progress!.maps!["map-1"].user_structures!;
        Assert.Equal(7, Assert.IsType<ProdBuildingData>(structures["forge-1"]).prod_progress);
        Assert.IsType<UserStructureData>(structures["tent-1"]);
    }

    /// <param name="part">A part of a valid save. Empty for the whole file.</param>
    [Theory]
    [InlineData("\"0008\"", "\"0007\"")]
    [InlineData("\"0008\"", "\"0009\"")]
    [InlineData("\"dataVersion\"", "\"version\"")]
    [InlineData("\"uid\":\"user\"", "\"uid\":{}")]
    [InlineData("Fenholt.Data.ProdBuildingData", "System.Object")]
    [InlineData("\"user_heroes\"", "\"user_heroez\"")]
    [InlineData("\"gems\"", "\"gens\"")]
    [InlineData("", "null")]
    [InlineData("", "[]")]
    [InlineData("", "coins: 5")]
    [InlineData("", "")]
    public async Task An_invalid_save_is_not_loaded_but_kept(string part, string broken)
    {
        var save = Save;
        save.setUserData(UserDocuments.Complete(new()
        {
            user_progress = new() { maps = new() { ["map-1"] = new() { user_structures = new() { ["forge-1"] = new ProdBuildingData() } } } },
        }));
        save.SaveDataLocally();
        // Proves that the save is valid before it is damaged, so that the null below can only come
        // from the damage.
        Assert.NotNull(await save.LoadLocalData());
        // Replace throws if the text to look for is empty, so an empty part selects the whole file
        // instead.
        var content = part == "" ? broken : File.ReadAllText(SavePath).Replace(part, broken);
        File.WriteAllText(SavePath, content);

        Assert.Null(await save.LoadLocalData());

        // The broken file gets another name and keeps its content, so nothing the player had is
        // lost.
        Assert.Equal("UserData.txt.bak-1", save.DeleteData());
        Assert.False(save.CheckIfSavedFileExists());
        Assert.Equal(content, File.ReadAllText(SavePath + ".bak-1"));
    }

    [Fact]
    public void The_type_of_a_record_may_be_at_any_place_in_it()
    {
        // The type name comes after a known field and an unknown nested one, so the reader cannot
        // rely on seeing it first.
        var map = RecordJson.Read<GameMapData>("""
            { "user_structures": { "forge-1": { "prod_progress": 7, "unknown": [{}], "$type": "Fenholt.Data.ProdBuildingData, Fenholt.Game" } } }
            """u8);
        Assert.Equal(7, Assert.IsType<ProdBuildingData>(map.user_structures!["forge-1"]).prod_progress);
    }

    [Fact]
    public async Task A_damaged_save_never_causes_an_exception()
    {
        using var device = new Device();
        await device.Start();
        var whole = File.ReadAllBytes(device.SavePath);
        // The fixed seed gives the same sequence of random numbers in each run.
        var random = new Random(1);
        for (var round = 0; round < (TestRun.IsLong ? 10_000 : 500); round++)
        {
            var place = random.Next(whole.Length);
            // Every tenth round cuts the file off at the chosen place, which may leave it empty.
            // The other rounds overwrite one byte; after a cut, that place no longer exists and
            // the next line does nothing.
            var damaged = round % 10 == 0 ? whole[..place] : (byte[])whole.Clone();
            if (damaged.Length > place) damaged[place] = (byte)random.Next(256);
            File.WriteAllBytes(SavePath, damaged);
            // Some damage still leaves a loadable document, for example another digit in a number.
            // Serving it must not throw either.
            if (await Save.LoadLocalData() is { } document) UserDocuments.Serve(document);
        }
    }

    [Fact]
    public void A_killed_program_leaves_a_complete_save() =>
        Parallel.For(0, TestRun.IsLong ? 300 : 20, new ParallelOptions { MaxDegreeOfParallelism = 4 }, round =>
        {
            // Up to four rounds run at once, so each needs a folder of its own.
            var folder = _folder[$"{round}"];
            using var program = OwnProgram.Start("save", folder);
            try
            {
                Assert.True(SpinWait.SpinUntil(() => File.Exists(Path.Combine(folder, "UserData.txt")), TimeSpan.FromSeconds(60)));
                // A random delay of up to 39 ms lets the kill hit different moments of saving.
                Thread.Sleep(Random.Shared.Next(40));
            }
            finally
            {
                // The program never ends by itself, so it is also killed if the wait above fails.
                // Waiting for its exit ensures that it no longer writes when the save is read.
                program.Kill();
                program.WaitForExit();
            }
            Assert.True(SavingProgram.IsWhole(SavingProgram.SaveIn(folder).LoadLocalData().Result!));
        });
}
