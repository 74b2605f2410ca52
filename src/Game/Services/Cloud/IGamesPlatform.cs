namespace Fenholt.Services;

/// <summary>The player's profile outside the game. It opens the same account on several devices.</summary>
public interface IGamesPlatform
{
    /// <summary>Must be called first.</summary>
    void Initialize(bool requestIdToken, bool requestServerAuthCode);

    /// <returns>Whether a player is signed in.</returns>
    Task<bool> SignInAsync();

    /// <returns>A code that the cloud accepts once as a credential, or null.</returns>
    Task<string?> GetServerAuthCodeAsync();
}
