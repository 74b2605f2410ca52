namespace Fenholt.Story;

/// <summary>When the last night of a set is won, the village celebrates before anybody counts what it was worth.</summary>
public sealed class LastNight : Component, IHears<WinRulePassedEvent>
{
    public required CutsceneController cutscene;

    /// <summary>Where the hero stands among them.</summary>
    public float heroAt;

    Player _player = null!;
    UserInterface _fortune = null!;
    StoryProgress _progress = null!;

    [Inject]
    void Construct(Player player, UserInterface fortune, UserDataAccessService data, GameEventBus eventBus)
    {
        (_player, _fortune, _progress) = (player, fortune, new(data));
        eventBus.Register(this);
    }

    /// <summary>The next set begins with few pigs, which would look as if all others had died.</summary>
    public void OnEvent(WinRulePassedEvent win)
    {
        if (_progress.IsLastDay) ShowPigs(false);
    }

    /// <summary>The won day stands still; for the time of the scene it goes on.</summary>
    public IEnumerator<Wait> Celebrate()
    {
        World.Time.ReleaseSceneHolds();
        if (_player.InDungeon)
        {
            Object.Scene!.FindAll<Room>().First(room => room.Holds(_player)).Door.DoorEnter();
            yield return Wait.Until(() => _player is { InDungeon: false, Transitioning: false });
        }
        _player.movement.FullStop();
        _player.movement.Position = _player.movement.Position with { X = heroAt };
        cutscene.StartCutscene(0);
        yield return Wait.Until(() => cutscene.CutsceneDirector is { State: PlayState.Playing });
        while (cutscene.CutsceneDirector is { State: PlayState.Playing })
        {
            // Also whoever comes too late.
            foreach (var straggler in Object.Scene!.FindAll<Enemy>().Where(static enemy => enemy.Health > 0).ToArray()) straggler.Die();
            yield return Wait.NextFrame;
        }
        World.Time.Hold(this);
    }

    protected override void OnDestroyed() => ShowPigs(true);

    void ShowPigs(bool areShown) => _fortune.Pigs.RootTransform.Object.SetActive(areShown);
}
