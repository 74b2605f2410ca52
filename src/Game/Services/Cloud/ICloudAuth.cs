namespace Fenholt.Services;

/// <summary>Accounts and the one that is signed in on this device. A call that the player breaks off ends cancelled.</summary>
public interface ICloudAuth
{
    /// <summary>Known without asking the cloud, also at the next start.</summary>
    CloudUser? CurrentUser { get; }

    /// <summary>The account that whoever plays here had before he was found to have another one. Its village may still be his only one.</summary>
    string? FormerUserId { get; }

    /// <summary>Somebody else has played here under the account, and not the one who wants to play now.</summary>
    bool IsSomebodyElses(string userId);

    Task<CloudUser> SignInAnonymouslyAsync();

    /// <summary>Signs in to a nameless account again that this device has forgotten.</summary>
    Task<CloudUser> ReturnAsync(string userId);

    /// <summary>Signs in to the account that the credential belongs to, or to a new one.</summary>
    Task<CloudUser> SignInAsync(CloudCredential credential);

    /// <summary>Lets the credential open the current user's account, whose id stays.</summary>
    Task<CloudUser> LinkAsync(CloudCredential credential);

    /// <summary>A fresh proof of who is signed in.</summary>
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

/// <summary>The right to sign in as a player of the games platform; its code serves once.</summary>
public sealed record CloudCredential(string ServerAuthCode);
