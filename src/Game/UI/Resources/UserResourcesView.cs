/*
 * Keeps the currency counters in step with the stored amounts. Init subscribes to every currency,
 * and OnResourceChange then decides whether a change is shown at once, held back or sent to Fly.
 * AddResAnim plays the icons and updates the counter through a callback when they land. AnimCount
 * tracks the running animations and raises the start and end events.
 */
namespace Fenholt.UI;

/// <summary>Shows changes of the user's currencies: losses at once, gains as flying icons.</summary>
public sealed class UserResourcesView : Component
{
    const int MostIcons = 25;

    public required SceneObject animParent;
    public ResourceConfig[] resourceConfigs = [];

    ResourceDataAccess _resources = null!;
    SoundsPlayer _soundsPlayer = null!;
    UserInterface _userInterface = null!;
    /// <summary>
    /// Gains by resource id, added up while _holdsBack is set. Gains of 5 and 7 coins later fly as
    /// a single gain of 12.
    /// </summary>
    readonly Dictionary<string, int> _heldBack = [];
    bool _animIsPlaying, _hasFlown, _holdsBack;

    /// <summary>Raised at the start of the first of several overlapping animations.</summary>
    public event Action? OnAnimStart;

    /// <summary>Raised when the last one has ended.</summary>
    public event Action? OnAnimEnd;

    public int AnimCount
    {
        get;
        set
        {
            field = value;
            // The flag limits the events to the changes between idle and busy. Counts of 1, 2, 1,
            // 0 raise OnAnimStart once at the first step and OnAnimEnd once at the last.
            if (value > 0 && !_animIsPlaying)
            {
                _animIsPlaying = true;
                OnAnimStart?.Invoke();
            }
            else if (value == 0 && _animIsPlaying)
            {
                _animIsPlaying = false;
                OnAnimEnd?.Invoke();
            }
        }
    }

    [Inject]
    public void Construct(SoundsPlayer soundsPlayer, UserInterface userInterface) =>
        (_soundsPlayer, _userInterface) = (soundsPlayer, userInterface);

    public void Init(UserDataAccessService dataAccessor)
    {
        _resources = dataAccessor.resources;
        foreach (var currency in _resources.getAll())
        {
            EngineHelper.ColorLog($"Init - {currency.type}");
            currency.onChange += OnResourceChange;
        }
    }

    /// <summary>Adds a resource that the player has already seen flying to its counter.</summary>
    public void Land(string resourceId, int value)
    {
        // The flag tells OnResourceChange to skip the icons. This relies on the change event being
        // raised before tryIncreaseResourceCount returns.
        _hasFlown = true;
        _resources.tryIncreaseResourceCount(resourceId, value);
        _hasFlown = false;
    }

    /// <summary>Gains are added at once, but their icons wait for <see cref="LetFly"/>, because a window announces them first.</summary>
    public void HoldBack() => _holdsBack = true;

    public void LetFly()
    {
        _holdsBack = false;
        foreach (var (resourceId, value) in _heldBack) Fly(resourceId, value);
        _heldBack.Clear();
    }

    void OnResourceChange(string resourceId, int value)
    {
        Log.Info($"Resource change value - {value}");
        // Losses come first, so they are shown at once even while gains are held back.
        if (value <= 0 || _hasFlown) UpdateResourceValues(resourceId);
        else if (_holdsBack) _heldBack[resourceId] = _heldBack.GetValueOrDefault(resourceId) + value;
        else Fly(resourceId, value);
    }

    /// <summary>Hidden counters are only updated.</summary>
    void Fly(string resourceId, int value)
    {
        // A routine needs an active component, so a hidden one updates the counter directly.
        if (IsActiveAndEnabled) StartRoutine(AddResAnim(resourceId, value));
        else UpdateResourceValues(resourceId);
    }

    IEnumerator<Wait> AddResAnim(string resourceId, int value)
    {
        if (Array.Find(resourceConfigs, config => config.ResourceID == resourceId) is not { } config)
        {
            Log.Error($"Not found resource anim config for resource \"{resourceId}\". Anim will not be played");
            yield break;
        }
        var gain = Object.Add(new KeepResourceAnim());
        // At most 25 icons fly, whatever the gain: 300 coins still make 25. The counter shows the
        // full amount nevertheless, because the callback reads the stored count and does not add
        // up icons.
        gain.Initialize(Math.Min(value, MostIcons), _userInterface, _soundsPlayer, () => UpdateResourceValues(resourceId));
        AnimCount++;
        yield return Wait.For(StartRoutine(gain.CreateResAndPlay(config, animParent, singleRes: false)));
        // The last icon may still be in flight when the routine above ends. Without this wait,
        // OnAnimEnd could come too early.
        yield return Wait.RealSeconds(KeepResourceAnim.LastFlightSeconds);
        AnimCount--;
    }

    /// <summary>
    /// Reads the current amount instead of adding a difference, so repeated calls cannot make the
    /// counter drift. Only the first matching icon is updated.
    /// </summary>
    void UpdateResourceValues(string resourceId)
    {
        foreach (var icon in _userInterface.IconList)
        {
            if (!icon.TypeEquals(resourceId)) continue;
            icon.ChangeCountAnim(_resources.tryGetResourceCount(resourceId));
            return;
        }
    }
}
