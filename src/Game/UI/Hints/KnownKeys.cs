namespace Fenholt.UI;

/// <summary>Remembers on this device which keys the player has used often enough to know them.</summary>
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
        // Whoever clicks on the hint still needs it.
        if (World.Input.LastDevice != "Mouse" && !Knows(key)) _preferences?.SetInt($"Uses_{key}", Uses(key) + 1);
    }

    void Called() => Count(Call);
    void Sent() => Count(Send);
    int Uses(string key) => _preferences?.GetInt($"Uses_{key}") ?? 0;
}
