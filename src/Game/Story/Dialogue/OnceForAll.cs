namespace Fenholt.Story;

/// <summary>Remembers that a player has seen an event of the story, so that it is not repeated, even after several days and program starts.</summary>
public sealed class OnceForAll : Component
{
    /// <summary>The name under which it is saved.</summary>
    public required string name;

    /// <summary>Raised when the player has had it, now or earlier.</summary>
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
