using System.Runtime.InteropServices;
using SDL;

namespace Fenholt.Desktop;

/// <summary>The language of the user's system.</summary>
static unsafe class ComputerLanguage
{
    /// <summary>Such as "en". Null if the system does not report one.</summary>
    public static string? Code
    {
        get
        {
            using var wanted = SDL3.SDL_GetPreferredLocales();
            return wanted is { Count: > 0 } ? Marshal.PtrToStringUTF8((nint)wanted[0].language) : null;
        }
    }
}
