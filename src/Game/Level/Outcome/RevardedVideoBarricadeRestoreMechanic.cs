/*
 * Watches the walls on both sides of the town and pauses the game to ask about a fallen one.
 * PerformInit creates a checker for each side, and both report to BarricadeDestroyed, which lets
 * only the first report through. Ask then waits for a suitable moment, holds the time and opens
 * the window. Each answer must lead to ResumeGame, directly or through RestoreBarricade, or the
 * game stays paused.
 */
using TownSide = Fenholt.Level.GameManager.Structures.TownSide;

namespace Fenholt.Level;

/// <summary>Offers to rebuild the first wall that falls on a day, in return for watching a video.</summary>
public sealed class RevardedVideoBarricadeRestoreMechanic : Component, IOrderedInitializable
{
    public TwoOptionsModal modal = null!;

    GameManager _gameManager = null!;
    IRewardedAdsController _rewardedAdsController = null!;
    SetTryProgressData _currentSetTry = null!;
    SideDestroyBarricadeChecker? _rightSideChecker;
    SideDestroyBarricadeChecker? _leftSideChecker;
    [Inject(Optional = true)] UserInterface? _counters = null;

    public InitOrder initOrder => InitOrder.Other;

    [Inject]
    public void Construct(IRewardedAdsController rewardedAdsController, GameManager gameManager, GlobalInitSystems initSys)
    {
        (_rewardedAdsController, _gameManager) = (rewardedAdsController, gameManager);
        initSys.order.AddToInitOrder(this);
    }

    public void PerformInit(LevelStart start)
    {
        _currentSetTry = start.Set.progress.curren_set_try!;
        modal.Init();
        _rightSideChecker = new(_gameManager.structures.rightSide, barricade => BarricadeDestroyed("right", barricade));
        _leftSideChecker = new(_gameManager.structures.leftSide, barricade => BarricadeDestroyed("left", barricade));
    }

    public void BarricadeDestroyed(string side, BuildingBarricade barricade)
    {
        if (_currentSetTry.barricade_revived) return;
        // Set before the question is shown, because Ask may wait for many frames and another wall
        // could fall meanwhile. A declined offer therefore counts as used too.
        _currentSetTry.barricade_revived = true;
        StartRoutine(Ask(side, barricade));
    }

    public void RestoreBarricade(BuildingBarricade barricade)
    {
        // Releases the hold first, so the game continues even if rebuilding throws an exception.
        ResumeGame();
        // Time has passed since the report, so the state is checked again. A wall that is no
        // longer destroyed only has its building work finished.
        if (barricade.state == Building.State.Destroyed) barricade.ReconstructDestroyedBuildingUnsafe();
        barricade.upgradesModule.FinishBuilding();
    }

    public void ResumeGame() => World.Time.Release(this);
    public void AdShowUnsuccessful() => ResumeGame();

    IEnumerator<Wait> Ask(string side, BuildingBarricade barricade)
    {
        // Hidden counters mean a cutscene. A pause may mean that the day is decided and the wall no longer needed.
        do yield return Wait.NextFrame;
        while (World.Time.IsPaused || _counters is { userInterface.Active: false });
        World.Time.Hold(this);
        modal.OpenModal(new TwoOptionsModalConfig()
            .SetYesAction(() => _rewardedAdsController.ShowRewardedVideo(
                () => RestoreBarricade(barricade), AdShowUnsuccessful, AdShowUnsuccessful, forceShow: false))
            .SetNoAction(ResumeGame)
            .SetCancelAction(ResumeGame)
            .SetCloseWhenOptionChoosed(true));
        modal.DisplayText(Phrase.Of($"wall-down.question.{side}"));
    }

    /// <summary>Reports the first of the initial walls that falls, and later each outermost wall that falls.</summary>
    sealed class SideDestroyBarricadeChecker
    {
        readonly Action<BuildingBarricade> _report;
        /// <summary>
        /// Keeps each wall with its own listener, since the same listener is needed to remove it
        /// later.
        /// </summary>
        readonly List<(BuildingBarricade Barricade, Action<Building.State> Listener)> _watched = [];
        BuildingBarricade? _activeBarricade;

        public SideDestroyBarricadeChecker(TownSide side, Action<BuildingBarricade> report)
        {
            _report = report;
            foreach (var barricade in side.getActiveBarricades())
            {
                void Check(Building.State state)
                {
                    if (state != Building.State.Destroyed) return;
                    // Stops watching all the initial walls of this side, not just the fallen one.
                    // Later falls are reported only through LastActiveChanged.
                    StopWatching();
                    _report(barricade);
                }

                barricade.onStateChanged.AddListener(Check);
                _watched.Add((barricade, Check));
            }
            side.onLastActiveBarricadeChanged += LastActiveChanged;
        }

        void LastActiveChanged(BuildingBarricade? barricade)
        {
            var before = _activeBarricade;
            _activeBarricade = barricade;
            // Judges the previous outermost wall, not the new one. The first change has no
            // predecessor and reports nothing. If A is followed by B, A is reported only if it is
            // destroyed, not if B was merely built further out.
            if (before is { state: Building.State.Destroyed }) _report(before);
        }

        void StopWatching()
        {
            foreach (var (barricade, listener) in _watched) barricade.onStateChanged.RemoveListener(listener);
            _watched.Clear();
        }
    }
}
