using System.Text.Json;

namespace Fenholt.Services;

/// <summary>
/// Stands in for the web. It answers the few pages that the game requests. The answers use the cloud's connection, so a
/// slow, failing or missing network can be tested with it. Nothing leaves this computer.
/// </summary>
/// <param name="country">The code with two letters, or an empty text if the country is unknown.</param>
/// <param name="reports">The folder for reports that would be sent to the developers.</param>
public sealed class LocalWeb(CloudConnection connection, string country, string reports) : IWebClient
{
    public const string OwnAddress = "127.0.0.1";
    const int KeptReports = 20;

    static readonly TimeSpan s_patience = TimeSpan.FromSeconds(10);

    public bool ReachesNetwork => connection.HasNetwork;

    public Task<WebAnswer> Get(string address, TimeSpan? limit = null) => Ask(address, null, limit ?? s_patience);
    public Task<WebAnswer> Post(string address, string json) => Ask(address, json, s_patience);

    async Task<WebAnswer> Ask(string address, string? sent, TimeSpan limit)
    {
        var answer = connection.Ask(CloudCalls.Web, () => Answer(address, sent));
        try
        {
            return connection.Latency > limit ? new(WebResult.ConnectionError, "Request timeout") : await answer;
        }
        catch (CloudException error) { return new(WebResult.ConnectionError, error.Message); }
    }

    WebAnswer Answer(string address, string? sent)
    {
        if (sent is not null && address == ExceptionTracker.s_collectURL) return Keep(sent);
        if (address == PublicIpProvider.s_apiURL) return Json(new { origin = OwnAddress });
        if (address.StartsWith(GeoIpCountryCodeProvider.s_apiURL, StringComparison.Ordinal)) return Json(new { countryCode = country });
        return address == InternetConnectivetyCheckService.s_probeURL ? new(WebResult.Success, "") : new(WebResult.ProtocolError, "404 Not Found");
    }

    WebAnswer Keep(string report)
    {
        Directory.CreateDirectory(reports);
        var old = Directory.GetFiles(reports, "*.json").Order().ToArray();
        foreach (var file in old.SkipLast(KeptReports - 1)) File.Delete(file);
        File.WriteAllText(Path.Combine(reports, $"{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}.json"), report);
        return Json(new { status = "kept" });
    }

    static WebAnswer Json<T>(T answer) => new(WebResult.Success, JsonSerializer.Serialize(answer));
}
