using System.Collections.Concurrent;

namespace Fenholt.Services;

/// <summary>Signs a player in by his name. The same name opens the same account on another computer.</summary>
public sealed class LocalGamesPlatform(CloudConnection connection) : IGamesPlatform
{
    readonly ConcurrentDictionary<string, string> _openCodes = [];
    bool _givesCodes;

    /// <summary>Null if no player is signed in.</summary>
    public string? Player { get; set; }

    public void Initialize(bool requestIdToken, bool requestServerAuthCode) => _givesCodes = requestServerAuthCode;

    public Task<bool> SignInAsync() => connection.Ask(CloudCalls.SignIn, () => Player is not null);

    public Task<string?> GetServerAuthCodeAsync() => connection.Ask(CloudCalls.SignIn, () =>
    {
        if (Player is not { } player || !_givesCodes) return null;
        var code = Guid.NewGuid().ToString("N");
        _openCodes[code] = player;
        return code;
    });

    internal string Redeem(CloudCredential credential) =>
        _openCodes.TryRemove(credential.ServerAuthCode, out var player)
            ? player
            : throw new CloudException("The credential is not valid.");
}
