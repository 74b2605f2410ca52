using System.Runtime.CompilerServices;

// Some state of the game exists once for the whole program, for example the listeners for nightfall.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Fenholt.Tests;

static class TestRun
{
    /// <summary>True for the run before a release, which includes long versions of some tests.</summary>
    public static bool IsLong { get; } = System.Environment.GetEnvironmentVariable("FENHOLT_LONG") == "1";

    /// <summary>Opens all pictures: those of the program and those from its bundles.</summary>
    public static ArtLibrary OpenArt()
    {
        var art = new ArtLibrary(
            new ArtOptions { Folder = Path.Combine(GameSetup.ShippedContent, "art"), Scale = 0.1f }, new Atlas { KeepsPixels = false });
        OpenPacks(art.Files);
        return art;
    }

    public static void OpenPacks(ContentFiles files) =>
        new ShippedPack(Path.Combine(GameSetup.ShippedContent, "packs"), "v.0.1.0").OpenAll(new BundleShelf(files));

    /// <summary>Most tests create units without a scene that would load their sounds.</summary>
    [ModuleInitializer]
    internal static void OpenSounds() => OpenPacks(Sounds.Files.Files);
}
