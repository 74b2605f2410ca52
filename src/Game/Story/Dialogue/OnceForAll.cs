namespace Fenholt.Story;

/// <summary>Something that a player has once and never again, on whatever day and however often the program has been started since.</summary>
public sealed class OnceForAll : Component
{
    /// <summary>By which it is remembered.</summary>
    public required string name;

    /// <summary>He has had it, now or long ago.</summary>
    public readonly SceneEvent onHad = [];

    [Inject(Optional = true)] UserDataAccessService? _data = null;

    string Key => $"Had_{name}";

    protected override void OnCreated()
    {
        if (_data?.preferences.GetInt(Key) == 1) onHad.Invoke();
    }

    public void Remember()
    {
        _data?.preferences.SetInt(Key, 1);
        onHad.Invoke();
    }
}
