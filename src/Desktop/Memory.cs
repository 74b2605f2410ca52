using System.Runtime.InteropServices;

namespace Fenholt.Desktop;

static partial class Memory
{
    // The settings' numbers in the C library.
    const int MostStores = -8, LeastOnItsOwn = -3;

    /// <summary>
    /// Pictures are drawn by native code on many threads. Each of them would keep a store of memory for itself, with holes where
    /// large pictures were, that nobody else can use: 30 MB after a first visit to the village.
    /// </summary>
    public static void ShareStores() => TellNative(static () => SetNative(MostStores, 2) & SetNative(LeastOnItsOwn, 1 << 20));

    /// <summary>Gives back what nobody needs any more; takes as long as two frames.</summary>
    public static void Tidy()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        TellNative(static () => TrimNative(0));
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
