namespace Fenholt.Story;

/// <summary>Lets the village celebrate when the last night of a set is won, before the player gets his rewards.</summary>
public sealed class LastNight : Component, IHears<WinRulePassedEvent>
{
    public required CutsceneController cutscene;

    /// <summary>The hero's position during the celebration.</summary>
    public float heroAt;

    Player _player = null!;
    UserInterface _counters = null!;
    StoryProgress _progress = null!;

    [Inject]
    void Construct(Player player, UserInterface counters, UserDataAccessService data, GameEventBus eventBus)
    {
        (_player, _counters, _progress) = (player, counters, new(data));
        eventBus.Register(this);
    }

    /// <summary>Hides the number of pigs, because the next set already starts with few of them. It would look as if the others had died.</summary>
    public void OnEvent(WinRulePassedEvent win)
    {
        if (_progress.IsLastDay) ShowPigs(false);
    }

    /// <summary>The won day has paused the game, so the pause is lifted for the cutscene.</summary>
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
            // Also removes enemies that arrive later.
            foreach (var straggler in Object.Scene!.FindAll<Enemy>().Where(static enemy => enemy.Health > 0).ToArray()) straggler.Die();
            yield return Wait.NextFrame;
        }
        World.Time.Hold(this);
    }

    protected override void OnDestroyed() => ShowPigs(true);

    void ShowPigs(bool areShown) => _counters.Pigs.RootTransform.Object.SetActive(areShown);
}
