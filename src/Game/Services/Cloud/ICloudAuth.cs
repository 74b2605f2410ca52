namespace Fenholt.Services;

/// <summary>Accounts, and the one that is signed in on this device. If the player cancels a call, its task is cancelled.</summary>
public interface ICloudAuth
{
    /// <summary>Stored on the device, so it is known without a call to the cloud.</summary>
    CloudUser? CurrentUser { get; }

    /// <summary>The player's previous account on this device, if he turned out to have another one. Its village may be his only one.</summary>
    string? FormerUserId { get; }

    /// <summary>Whether the account belongs to another player of this device.</summary>
    bool BelongsToOtherPlayer(string userId);

    Task<CloudUser> SignInAnonymouslyAsync();

    /// <summary>Signs in to an anonymous account again that this device has forgotten.</summary>
    Task<CloudUser> ReturnAsync(string userId);

    /// <summary>Signs in to the account of the credential. Creates the account if there is none.</summary>
    Task<CloudUser> SignInAsync(CloudCredential credential);

    /// <summary>Links the credential to the current account, which keeps its id.</summary>
    Task<CloudUser> LinkAsync(CloudCredential credential);

    /// <summary>A new token that identifies the signed-in user.</summary>
    Task<string> GetTokenAsync();

    void SignOut();

    Task DeleteAsync(CloudUser user);
}

public sealed record CloudUser(string UserId, string? Player = null)
{
    public bool IsAnonymous => Player is null;
    public string ProviderId => IsAnonymous ? "anonymous" : "player";
    public string DisplayName => Player ?? "";
    public string Email { get; init; } = "";
    public string PhoneNumber { get; init; } = "";
    public string PhotoUrl { get; init; } = "";
}

/// <summary>Allows signing in as a player of the games platform. The code can be used only once.</summary>
public sealed record CloudCredential(string ServerAuthCode);
