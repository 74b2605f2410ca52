using System.Runtime.InteropServices;

namespace Fenholt.Desktop;

static partial class Memory
{
    /// <summary>Gives back what nobody needs any more; takes as long as two frames.</summary>
    public static void Tidy()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        if (!OperatingSystem.IsLinux()) return;
        // Pictures are drawn by native code on many threads, and each of them would keep a store of free memory for itself.
        try { TrimNative(0); }
        catch (EntryPointNotFoundException) { } // Other C libraries keep less.
    }

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int TrimNative(nuint kept);
}
