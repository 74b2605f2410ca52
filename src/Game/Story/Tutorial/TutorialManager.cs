using System.Globalization;

namespace Fenholt.Story;

/// <summary>Runs the lessons of a scene: those of the current day, one after another.</summary>
public abstract class TutorialManager : Component
{
    public required TutorialUIElements UIElements;
    public TutorialInitializeByDay[] states = [];
    public SoundProvider? pageSound;

    SoundsPlayer? _soundsPlayer;

    /// <summary>Whether the current scene has lessons now. There is at most one manager in a scene.</summary>
    public static bool isActive { get; private set; }

    /// <summary>Counted from 0.</summary>
    public int dayID { get; private set; }
    public int setID { get; private set; }
    public TutorialSaveManager Saves { get; private set; } = null!;
    public ResourceDataAccess Purse => DataService.resources;
    protected UserDataAccessService DataService { get; private set; } = null!;
    protected bool HasLessons => setID == 1 && Array.Exists(states, group => group.dayID >= dayID);

    /// <summary>
    /// Whether the village has won the current day on another computer, so that the player needs no lessons here. If the first evening took place on
    /// this one, only its own records count.
    /// </summary>
    protected bool IsWon =>
        !Saves.CheckIfComplete(0)
        && DataService.getDayData(DataService.progress.current_active_map, DataService.progress.current_active_set, dayID) is { Passed: true };

    protected TutorialInitializeByDay? Today => Array.Find(states, group => group.dayID == dayID);

    /// <summary>The previous state is left first, so that nothing of it stays on the screen.</summary>
    public ITutorialState? CurrentState
    {
        get;
        set
        {
            if (field == value) return;
            var left = field;
            field = value;
            left?.OnExitState();
            value?.OnEnterState();
        }
    }

    [Inject]
    void Construct(UserDataAccessService dataService, SoundsPlayer soundsPlayer)
    {
        (DataService, _soundsPlayer, Saves) = (dataService, soundsPlayer, new(dataService.preferences));
        (setID, dayID) = (NumberIn(dataService.progress.current_active_set), dataService.progress.current_active_day);
        isActive = IsDue();
    }

    public void SetNewState(ITutorialState? newState) => CurrentState = newState;

    public void PlayAudio() => _soundsPlayer?.PlayOneTime(pageSound);

    protected abstract bool IsDue();

    protected override void OnCreated()
    {
        UIElements.NextButton.onClick.AddListener(() =>
        {
            if (!UIElements.Frame.IsNew) CurrentState?.OnNextButtonClicked();
        });
        foreach (var group in states) group.Initialize(dayID, this);
    }

    protected override void OnFirstRun()
    {
        if (isActive && Today is { States: [var first, ..] }) SetNewState(first);
    }

    /// <summary>Resets the lessons if another player uses this device.</summary>
    protected void CheckNewAccount(string key, Action<int> clear)
    {
        var (player, preferences) = (DataService.dataAccessor.uid, DataService.preferences);
        var last = preferences.GetString(key, player);
        if (last != player)
            foreach (var group in states)
                clear(group.dayID);
        preferences.SetString(key, player);
    }

    static int NumberIn(string set) =>
        int.TryParse(
            string.Concat(set.SkipWhile(static letter => !char.IsAsciiDigit(letter)).TakeWhile(char.IsAsciiDigit)),
            CultureInfo.InvariantCulture,
            out var number)
            ? number
            : 0;
}
