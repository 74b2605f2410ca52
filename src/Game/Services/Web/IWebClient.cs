namespace Fenholt.Services;

public enum WebResult
{
    Success,

    /// <summary>There was no answer in time.</summary>
    ConnectionError,

    /// <summary>The server answered with an error.</summary>
    ProtocolError,
}

/// <param name="Text">The body of the answer, or the error message.</param>
public readonly record struct WebAnswer(WebResult Result, string Text)
{
    public bool IsSuccess => Result == WebResult.Success;
}

/// <summary>Sends web requests, each with a time limit.</summary>
public interface IWebClient
{
    /// <summary>Whether the device is connected to any network.</summary>
    bool ReachesNetwork { get; }

    Task<WebAnswer> Get(string address, TimeSpan? limit = null);
    Task<WebAnswer> Post(string address, string json);
}
