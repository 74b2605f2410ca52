namespace Fenholt.Services;

/// <summary>Where the player is, as far as his connection tells.</summary>
public readonly struct UserNetworkInfo(string ip, string countryCode, bool isInEU, bool isInternetConnectionOn)
{
    readonly string? _ip = ip, _countryCode = countryCode;

    public string Ip => _ip ?? "";
    public string CountryCode => _countryCode ?? "";
    public bool IsInEU { get; } = isInEU;
    public bool IsInternetConnectionOn { get; } = isInternetConnectionOn;

    public override string ToString() => $"Ip: {Ip}\nCountryCode: {CountryCode}\nIsInEU: {IsInEU}\nIsInternetConnectionOn: {IsInternetConnectionOn}";
}
