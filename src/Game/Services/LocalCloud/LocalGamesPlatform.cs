using System.Collections.Concurrent;

namespace Fenholt.Services;

/// <summary>A player's name on this computer; the same name opens the same account from another one.</summary>
public sealed class LocalGamesPlatform(CloudConnection connection) : IGamesPlatform
{
    readonly ConcurrentDictionary<string, string> _openCodes = [];
    bool _givesCodes;

    /// <summary>Nobody is signed in while there is none.</summary>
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
