namespace Fenholt.UI;

/// <summary>Counts on this device how often the player has used each key, until he knows it.</summary>
public sealed class KnownKeys : Component
{
    public const string Call = "call", Send = "send";

    const int Enough = 8;

    Preferences? _preferences;

    [Inject(Optional = true)]
    void Construct(UserDataAccessService? player) => _preferences = player?.preferences;

    protected override void OnEnabled()
    {
        InputEvents.OnRecruit += Called;
        InputEvents.OnRelease += Sent;
    }

    protected override void OnDisabled()
    {
        InputEvents.OnRecruit -= Called;
        InputEvents.OnRelease -= Sent;
    }

    public bool Knows(string key) => Uses(key) >= Enough;

    void Count(string key)
    {
        // A player who clicks on the hint does not know the key yet.
        if (World.Input.LastDevice != "Mouse" && !Knows(key)) _preferences?.SetInt($"Uses_{key}", Uses(key) + 1);
    }

    void Called() => Count(Call);
    void Sent() => Count(Send);
    int Uses(string key) => _preferences?.GetInt($"Uses_{key}") ?? 0;
}
