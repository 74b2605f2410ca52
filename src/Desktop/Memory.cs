using System.Runtime.InteropServices;

namespace Fenholt.Desktop;

static partial class Memory
{
    // Constants from malloc.h.
    const int MostStores = -8, LeastOnItsOwn = -3;

    /// <summary>Gives large bitmaps their own memory, which returns to the system. On the heap they would leave gaps.</summary>
    public static void KeepPicturesApart() => TellNative(static () => SetNative(LeastOnItsOwn, 1 << 20));

    /// <summary>
    /// Returns unused memory to the system, which takes as long as two frames. It also limits the number of heaps that threads use.
    /// During the start they need their own, so that they do not wait for each other.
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
        catch (EntryPointNotFoundException) { } // Other C libraries do not have these functions and keep less memory.
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetNative(int setting, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int TrimNative(nuint kept);
}
