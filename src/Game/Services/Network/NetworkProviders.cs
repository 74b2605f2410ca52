using System.Text.Json;

namespace Fenholt.Services;

/// <summary>Gets a value from the web.</summary>
public interface IWebRequester
{
    /// <summary>True once the last request has ended, with or without an error.</summary>
    bool IsRequestDone { get; }
    Exception? Error { get; }
}

public interface IIpProvider : IWebRequester
{
    string? LastIpUpdateResult { get; }
    Task UpdateIp();
}

public interface ICountryCodeProvider : IWebRequester
{
    string? LastCountryCodeUpdateResult { get; }
    Task UpdateCountryCode(string? ip);
}

/// <summary>Finds out the device's public IP address.</summary>
public sealed class PublicIpProvider(IWebClient web) : IIpProvider
{
    public static readonly string s_apiURL = "https://ip.fenholt.invalid/json";

    public string? LastIpUpdateResult { get; private set; }
    public bool IsRequestDone { get; private set; }
    public Exception? Error { get; private set; }

    public async Task UpdateIp()
    {
        (var content, Error) = NetworkJson.Read<IpContainer>(await web.Get(s_apiURL), "Update ip");
        LastIpUpdateResult = content?.Origin ?? LastIpUpdateResult;
        IsRequestDone = true;
    }

    sealed record IpContainer(string? Origin);
}

/// <summary>Finds out the country of an IP address.</summary>
public sealed class GeoIpCountryCodeProvider(IWebClient web) : ICountryCodeProvider
{
    /// <summary>Followed by the IP address.</summary>
    public static readonly string s_apiURL = "https://country.fenholt.invalid/json/";

    public string? LastCountryCodeUpdateResult { get; private set; }
    public bool IsRequestDone { get; private set; }
    public Exception? Error { get; private set; }

    public async Task UpdateCountryCode(string? ip)
    {
        (var content, Error) = NetworkJson.Read<CountryCodeContainer>(await web.Get(s_apiURL + ip), "Update country code");
        LastCountryCodeUpdateResult = content?.CountryCode ?? LastCountryCodeUpdateResult;
        IsRequestDone = true;
    }

    sealed record CountryCodeContainer(string? CountryCode);
}

static class NetworkJson
{
    static readonly JsonSerializerOptions s_anyCase = new() { PropertyNameCaseInsensitive = true };

    /// <summary>An answer in another format counts as an error. Login pages of hotel networks send such answers.</summary>
    public static (T? Content, Exception? Error) Read<T>(WebAnswer answer, string request) where T : class
    {
        try
        {
            if (answer.IsSuccess) return (JsonSerializer.Deserialize<T>(answer.Text, s_anyCase), null);
        }
        catch (JsonException) { }
        return (null, new InvalidOperationException($"{request} request error: \n{answer.Text}"));
    }
}
