using System.Runtime.InteropServices;
using SDL;

namespace Fenholt.Desktop;

/// <summary>What the computer's user reads everywhere else.</summary>
static unsafe class ComputerLanguage
{
    /// <summary>As in "en"; none where the system does not tell.</summary>
    public static string? Code
    {
        get
        {
            using var wanted = SDL3.SDL_GetPreferredLocales();
            return wanted is { Count: > 0 } ? Marshal.PtrToStringUTF8((nint)wanted[0].language) : null;
        }
    }
}
