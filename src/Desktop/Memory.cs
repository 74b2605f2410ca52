using System.Runtime.InteropServices;

namespace Fenholt.Desktop;

static partial class Memory
{
    // Constants from malloc.h.
    const int M_ARENA_MAX = -8, M_MMAP_THRESHOLD = -3;

    /// <summary>Gives large bitmaps their own memory, which returns to the system. On the heap they would leave gaps.</summary>
    public static void KeepPicturesApart() => CallLibc(static () => mallopt(M_MMAP_THRESHOLD, 1 << 20));

    /// <summary>
    /// Returns unused memory to the system, which takes as long as two frames. It also limits the number of heaps that threads use.
    /// During the start they need their own, so that they do not wait for each other.
    /// </summary>
    public static void Tidy()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        CallLibc(static () => mallopt(M_ARENA_MAX, 2) & malloc_trim(0));
    }

    static void CallLibc(Func<int> call)
    {
        if (!OperatingSystem.IsLinux()) return;
        try { call(); }
        catch (EntryPointNotFoundException) { } // Other C libraries do not have these functions and keep less memory.
    }

    [LibraryImport("libc")]
    private static partial int mallopt(int option, int value);

    [LibraryImport("libc")]
    private static partial int malloc_trim(nuint kept);
}
