namespace Fenholt.Story;

/// <summary>When the last night of a set is won, the village celebrates before anybody counts what it was worth.</summary>
public sealed class LastNight : Component
{
    public required CutsceneController cutscene;

    /// <summary>Where the hero stands among them.</summary>
    public float heroAt;

    Player _player = null!;

    [Inject]
    void Construct(Player player) => _player = player;

    /// <summary>The won day stands still; for the time of the scene it goes on.</summary>
    public IEnumerator<Wait> Celebrate()
    {
        World.Time.ReleaseSceneHolds();
        if (_player.InDungeon)
        {
            Object.Scene!.FindAll<Room>().First(room => room.Holds(_player)).Door.DoorEnter();
            yield return Wait.Until(() => _player is { InDungeon: false, Transitioning: false });
        }
        foreach (var straggler in Object.Scene!.FindAll<Enemy>().Where(static enemy => enemy.Health > 0).ToArray()) straggler.Die();
        _player.movement.FullStop();
        _player.movement.Position = _player.movement.Position with { X = heroAt };
        cutscene.StartCutscene(0);
        yield return Wait.Until(() => cutscene.CutsceneDirector is { State: PlayState.Playing });
        yield return Wait.Until(() => cutscene.CutsceneDirector is not { State: PlayState.Playing });
        World.Time.Hold(this);
    }
}
