namespace Fenholt.Services;

/// <summary>The player's profile outside the game, which can open the same account on several devices.</summary>
public interface IGamesPlatform
{
    /// <summary>Must come first; says what the game will ask for.</summary>
    void Initialize(bool requestIdToken, bool requestServerAuthCode);

    /// <returns>Whether a player is signed in.</returns>
    Task<bool> SignInAsync();

    /// <returns>A code that the cloud accepts once as a credential, or null.</returns>
    Task<string?> GetServerAuthCodeAsync();
}
