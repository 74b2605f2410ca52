using System.Runtime.CompilerServices;

// The game keeps some state once for the whole program, such as who listens to nightfall.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Fenholt.Tests;

static class TestRun
{
    /// <summary>The long forms of tests run before a release.</summary>
    public static bool IsLong { get; } = System.Environment.GetEnvironmentVariable("FENHOLT_LONG") == "1";

    /// <summary>What the program has, and what it gets from its bundles.</summary>
    public static ArtLibrary OpenArt()
    {
        var art = new ArtLibrary(
            new ArtOptions { Folder = Path.Combine(GameSetup.ShippedContent, "art"), Scale = 0.1f }, new Atlas { KeepsPixels = false });
        OpenPacks(art.Files);
        return art;
    }

    public static void OpenPacks(ContentFiles files) =>
        new ShippedPack(Path.Combine(GameSetup.ShippedContent, "packs"), "v.0.1.0").OpenAll(new BundleShelf(files));

    /// <summary>Most tests let units fight that no scene has brought.</summary>
    [ModuleInitializer]
    internal static void OpenSounds() => OpenPacks(Sounds.Files.Files);
}
