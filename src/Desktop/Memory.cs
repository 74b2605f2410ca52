using System.Runtime.InteropServices;

namespace Fenholt.Desktop;

static partial class Memory
{
    // The settings' numbers in the C library.
    const int MostStores = -8, LeastOnItsOwn = -3;

    /// <summary>Native code draws large pictures, and between other things they would leave holes that nobody can use.</summary>
    public static void KeepPicturesApart() => TellNative(static () => SetNative(LeastOnItsOwn, 1 << 20));

    /// <summary>
    /// Gives back what nobody needs any more; takes as long as two frames. From then on threads share their stores of memory.
    /// A start has no time to wait for each other's.
    /// </summary>
    public static void Tidy()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        TellNative(static () => SetNative(MostStores, 2) & TrimNative(0));
    }

    static void TellNative(Func<int> tell)
    {
        if (!OperatingSystem.IsLinux()) return;
        try { tell(); }
        catch (EntryPointNotFoundException) { } // Other C libraries keep less.
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetNative(int setting, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int TrimNative(nuint kept);
}
