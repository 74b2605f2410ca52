/*
 * Kills the zombies, plays cutscene 0 and waits until the director stops. Then the vampires get up
 * and the fight takes over.
 */
namespace Fenholt.Places;

/// <summary>On the first visit a cutscene shows the vampires rising.</summary>
public sealed class DungeonCutsceneState : State
{
    public required DungeonActiveState _activeState;
    public required CutsceneController _cutsceneController;
    public required VampireSpawner _vampireSpawner;
    public required ZombieSpawner _zombieSpawner;

    PlayableDirectorEventsProviderBase _directorEventsProvider = null!;
    bool _isStopped;

    [Inject]
    void Construct(PlayableDirectorEventsProviderBase directorEventsProvider) => _directorEventsProvider = directorEventsProvider;

    public override void RunOnStart()
    {
        _zombieSpawner.KillZombies();
        // Added before the start, so that even a cutscene that stops at once is noticed.
        _directorEventsProvider.Stopped.AddListener(End);
        _cutsceneController.StartCutscene(0);
    }

    public override State RunCurrentState() => _isStopped ? _activeState : this;
    public override void RunOnExit() => _directorEventsProvider.Stopped.RemoveListener(End);

    void End(PlayableDirector director)
    {
        _vampireSpawner.SetGetUpStrategy(new VampireGetUpFromGround());
        _vampireSpawner.GetUpVampires();
        // Comes after the vampires have been told to get up, because DungeonActiveState ends the
        // fight as soon as it finds none of them live.
        _isStopped = true;
    }
}
