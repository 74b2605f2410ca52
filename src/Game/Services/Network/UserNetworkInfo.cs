/*
 * Carries the outcome of one network check as a read-only value, with text that is never null.
 */
namespace Fenholt.Services;

/// <summary>What the player's network connection tells about his location.</summary>
public readonly struct UserNetworkInfo(string ip, string countryCode, bool isInEU, bool isInternetConnectionOn)
{
    /// <summary>
    /// A default struct skips the constructor and leaves these null, so the properties turn null
    /// into empty text.
    /// </summary>
    readonly string? _ip = ip, _countryCode = countryCode;

    public string Ip => _ip ?? "";
    public string CountryCode => _countryCode ?? "";
    public bool IsInEU { get; } = isInEU;
    public bool IsInternetConnectionOn { get; } = isInternetConnectionOn;

    public override string ToString() => $"Ip: {Ip}\nCountryCode: {CountryCode}\nIsInEU: {IsInEU}\nIsInternetConnectionOn: {IsInternetConnectionOn}";
}
