namespace Fenholt.Services;

public enum WebResult
{
    Success,

    /// <summary>Nobody answered in time.</summary>
    ConnectionError,

    /// <summary>Somebody answered with a refusal.</summary>
    ProtocolError,
}

/// <param name="Text">The body of the answer, or what went wrong.</param>
public readonly record struct WebAnswer(WebResult Result, string Text)
{
    public bool IsSuccess => Result == WebResult.Success;
}

/// <summary>Asks pages of the web, each within a limit of time.</summary>
public interface IWebClient
{
    /// <summary>Whether the device is connected to any network at all.</summary>
    bool ReachesNetwork { get; }

    Task<WebAnswer> Get(string address, TimeSpan? limit = null);
    Task<WebAnswer> Post(string address, string json);
}
