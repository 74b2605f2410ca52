using System.Text.Json;

namespace Fenholt.Services;

/// <summary>Has asked the web for something.</summary>
public interface IWebRequester
{
    /// <summary>The last request has ended, with or without an error.</summary>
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

/// <summary>Asks a page that answers with the address of whoever asks.</summary>
public sealed class PublicIpProvider(IWebClient web) : IIpProvider
{
    public static readonly string s_apiURL = "https://ip.fenholt.invalid/json";

    public string? LastIpUpdateResult { get; private set; }
    public bool IsRequestDone { get; private set; }
    public Exception? Error { get; private set; }

    public async Task UpdateIp()
    {
        var answer = await web.Get(s_apiURL);
        if (answer.IsSuccess) LastIpUpdateResult = NetworkJson.Read<IpContainer>(answer.Text)?.Origin;
        else Error = new InvalidOperationException($"Update ip request error: \n{answer.Text}");
        IsRequestDone = true;
    }

    sealed record IpContainer(string? Origin);
}

/// <summary>Asks a page that knows the country of an address.</summary>
public sealed class GeoIpCountryCodeProvider(IWebClient web) : ICountryCodeProvider
{
    /// <summary>The address follows.</summary>
    public static readonly string s_apiURL = "https://country.fenholt.invalid/json/";

    public string? LastCountryCodeUpdateResult { get; private set; }
    public bool IsRequestDone { get; private set; }
    public Exception? Error { get; private set; }

    public async Task UpdateCountryCode(string? ip)
    {
        var answer = await web.Get(s_apiURL + ip);
        if (answer.IsSuccess) LastCountryCodeUpdateResult = NetworkJson.Read<CountryCodeContainer>(answer.Text)?.CountryCode;
        else Error = new InvalidOperationException($"Update country code request error: \n{answer.Text}");
        IsRequestDone = true;
    }

    sealed record CountryCodeContainer(string? CountryCode);
}

static class NetworkJson
{
    static readonly JsonSerializerOptions s_anyCase = new() { PropertyNameCaseInsensitive = true };

    public static T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, s_anyCase);
}
