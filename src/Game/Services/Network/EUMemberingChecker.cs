/*
 * Looks up a country code in a fixed list, regardless of case.
 */
namespace Fenholt.Services;

public static class EUMemberingChecker
{
    static readonly string[] s_euCountryCodes =
    [
        "AT", "BE", "BG", "HR", "CY", "CZ", "DK", "EE", "FI", "FR", "DE", "GR", "HU", "IE", "IT",
        "LV", "LT", "LU", "MT", "NL", "PL", "PT", "RO", "SK", "SI", "ES", "SE", "UK", "GB",
    ];

    /// <summary>False for an unknown country.</summary>
    public static bool IsInEU(string? countryCode)
    {
        // Null throws here and ends in the catch, giving false with a warning. An empty or
        // unlisted code gives false without one.
        try { return s_euCountryCodes.Contains(countryCode!.ToUpperInvariant()); }
        catch (Exception error)
        {
            Log.Warning($"IsInEU method in EUMemberingChecker threw an exception: ({error.Message}).\nMethod result is False.");
            return false;
        }
    }
}
