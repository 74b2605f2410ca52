namespace Fenholt.Places;

/// <summary>Shows the contents of a room only while the hero is inside, and outdoor objects only while he is outside.</summary>
public sealed class RoomsInView : Component
{
    public (Room Room, SceneObject Contents)[] rooms = [];
    public SceneObject[] openAir = [];

    Player _player = null!;
    bool _isInside;

    [Inject]
    void Construct(Player player) => _player = player;

    protected override void OnFirstRun()
    {
        foreach (var (_, contents) in rooms) contents.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (_isInside == _player.InDungeon) return;
        _isInside = _player.InDungeon;
        foreach (var (room, contents) in rooms) contents.SetActive(room.Holds(_player));
        foreach (var thing in openAir) thing.SetActive(!_isInside);
    }
}
