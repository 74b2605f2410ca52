/*
 * Keeps the player's answer as two flags in the preferences and offers two forms that ask for it.
 * A caller awaits ShowFormAsync, which activates the object and waits until _formVisible is false.
 * The buttons are connected while the form is enabled; each stores its result, logs an event and
 * deactivates the object. The form with buttons clears _formVisible itself, whereas the one with
 * selectors leaves that to OnDisabled.
 */
namespace Fenholt.Services;

/// <summary>Asks once whether the player is a child. The device remembers the answer.</summary>
public abstract class AgeForm : Component
{
    static readonly string s_isAgeUnknownPrefsKey = "AgeForm_IsAgeUnknown";

    readonly string s_isChildPrefsKey = "AgeForm_IsChild";

    /// <summary>
    /// The first age that no longer counts as a child. It also becomes part of the event names, as
    /// in age_over_16, so changing it starts new names in the records.
    /// </summary>
    public int AgeThreshold { get; init; } = 16;

    /// <summary>Closes the form without an answer.</summary>
    public required Button _closeButton;

    Preferences _preferences = null!;
    IAnalyticsService _analytics = null!;

    public virtual bool IsAgeUnknown
    {
        get => _preferences.GetInt(s_isAgeUnknownPrefsKey) == 1;
        set => _preferences.SetInt(s_isAgeUnknownPrefsKey, value ? 1 : 0);
    }

    public virtual bool IsChild
    {
        get => _preferences.GetInt(s_isChildPrefsKey) == 1;
        set => _preferences.SetInt(s_isChildPrefsKey, value ? 1 : 0);
    }

    [Inject]
    public void Construct(Preferences preferences, IAnalyticsService analytics) => (_preferences, _analytics) = (preferences, analytics);

    public abstract Task ShowFormAsync();

    public void LogAgeUnkown() => _analytics.Record("age_unknown");
    public void LogAgeOverThreshold() => _analytics.Record($"age_over_{AgeThreshold}");
    public void LogAgeBelowThreshold() => _analytics.Record($"age_below_{AgeThreshold}");

    protected Task WaitWhileAsync(Func<bool> condition) => World.Tasks.WaitWhile(condition);

    /// <summary>
    /// A definite answer also clears IsAgeUnknown, which may still be set from an earlier time when
    /// the form was closed.
    /// </summary>
    protected void Answer(bool isChild)
    {
        (IsChild, IsAgeUnknown) = (isChild, false);
        if (isChild) LogAgeBelowThreshold();
        else LogAgeOverThreshold();
    }
}

/// <summary>Asks with two buttons: below the threshold, or not.</summary>
public sealed class AgeFormWithButtons : AgeForm
{
    public required Button _ageOverThesholdButton, _ageBelowThesholdButton;

    bool _formVisible;

    public override Task ShowFormAsync()
    {
        // Has to be true before the wait begins, or the task would end at once.
        _formVisible = true;
        Object.SetActive(true);
        return WaitWhileAsync(() => _formVisible);
    }

    protected override void OnEnabled()
    {
        _ageOverThesholdButton.onClick.AddListener(Older);
        _ageBelowThesholdButton.onClick.AddListener(Younger);
        _closeButton.onClick.AddListener(Close);
    }

    protected override void OnDisabled()
    {
        _ageOverThesholdButton.onClick.RemoveListener(Older);
        _ageBelowThesholdButton.onClick.RemoveListener(Younger);
        _closeButton.onClick.RemoveListener(Close);
    }

    void Older() => Finish(() => Answer(isChild: false));
    void Younger() => Finish(() => Answer(isChild: true));

    /// <summary>A player who does not answer counts as a child.</summary>
    void Close() => Finish(() =>
    {
        // Both flags are set directly, since Answer would clear IsAgeUnknown and log an age group.
        IsAgeUnknown = IsChild = true;
        LogAgeUnkown();
    });

    /// <summary>
    /// Stores the answer before it ends the wait, so the code that awaits ShowFormAsync finds the
    /// new flags.
    /// </summary>
    void Finish(Action answer)
    {
        answer();
        _formVisible = false;
        Object.SetActive(false);
    }
}

/// <summary>Asks for the age as a number of two digits.</summary>
public sealed class AgeFormWithNumberSelector : AgeForm
{
    public required ScrollingNumberSelector _scrollingNumberSelector1, _scrollingNumberSelector2;
    public required Button _acceptButton;

    /// <summary>From 0 to 99.</summary>
    public int _defaultAge = 16;

    bool _formVisible;

    public override async Task ShowFormAsync()
    {
        // Accepting stays impossible until the player moves a selector. The change handlers are
        // added only after the default digits are set, so that setting them does not count as a
        // choice.
        _acceptButton.Interactable = false;
        Object.SetActive(true);
        // An age of 16 gives 1 and 6, and 7 gives 0 and 7. From 100 on, the tens would no longer
        // be a single digit.
        var (tens, ones) = Math.DivRem(_defaultAge, 10);
        // The selectors need two frames to lay out their digits.
        await World.Tasks.NextFrame();
        await World.Tasks.NextFrame();
        (_scrollingNumberSelector1.Value, _scrollingNumberSelector2.Value) = (tens, ones);
        _scrollingNumberSelector1.ValueChanged += AllowAccepting;
        _scrollingNumberSelector2.ValueChanged += AllowAccepting;
        // Relies on OnEnabled having set _formVisible when the object was activated.
        await WaitWhileAsync(() => _formVisible);
    }

    protected override void OnEnabled()
    {
        _formVisible = true;
        _acceptButton.onClick.AddListener(Accept);
        _closeButton.onClick.AddListener(Close);
    }

    protected override void OnDisabled()
    {
        // Ends the wait in ShowFormAsync, since both buttons deactivate the object.
        _formVisible = false;
        // ShowFormAsync adds these handlers each time, so they would pile up if they stayed.
        _scrollingNumberSelector1.ValueChanged -= AllowAccepting;
        _scrollingNumberSelector2.ValueChanged -= AllowAccepting;
        _acceptButton.onClick.RemoveListener(Accept);
        _closeButton.onClick.RemoveListener(Close);
    }

    /// <summary>
    /// The sum of the digits is 0 only for 00, so an age of 0 cannot be accepted.
    /// </summary>
    void AllowAccepting(int _) => _acceptButton.Interactable = _scrollingNumberSelector1.Value + _scrollingNumberSelector2.Value > 0;

    void Accept()
    {
        // With a threshold of 16, the digits 1 and 5 make 15, a child; 1 and 6 make 16, which is
        // not below it.
        Answer(isChild: _scrollingNumberSelector1.Value * 10 + _scrollingNumberSelector2.Value < AgeThreshold);
        Object.SetActive(false);
    }

    void Close()
    {
        IsAgeUnknown = true;
        LogAgeUnkown();
        Object.SetActive(false);
    }
}
