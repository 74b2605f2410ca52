namespace Fenholt.Meta;

/// <summary>Shows how close the blood moon is: a large moon that changes with the days of a set, and a small one for each day.</summary>
public sealed class MetaRedMoon : Component
{
    const float FadeSeconds = 1, BlinkSeconds = 0.15f, BlinkAlpha = 0.2f, BlinkDelay = 1.1f;
    const int MillisecondsToRest = 1100;

    /// <summary>Pictures for the days 0 to 10.</summary>
    public string[] moonStatesByDay = [];

    /// <summary>For the days 0 to 9. The last day has none.</summary>
    public Image[] smallMoonByDay = [];

    /// <summary>Covers the large moon during a change, and is transparent otherwise.</summary>
    public required Image nextMoonState;

    Image _moonImage = null!;
    Tween? _blinking;

    public int currentDay { get; private set; } = -1;

    int LastDay => moonStatesByDay.Length - 1;

    public void SetDay(int dayNum) => World.Tasks.Forget(ChangeTo(dayNum));

    public void SetNextDay()
    {
        if (currentDay == LastDay) SetDayZero();
        else SetDay(currentDay + 1);
    }

    protected override void OnCreated() => _moonImage = Require<Image>();

    async Task ChangeTo(int day)
    {
        currentDay = day;
        DoNextState();
        await World.Tasks.Delay(MillisecondsToRest, this);
        Show(day);
    }

    void DoNextState()
    {
        var picture = moonStatesByDay[currentDay];
        _blinking?.Kill();
        nextMoonState.Picture = picture;
        Fade.DOFade01(nextMoonState, FadeSeconds, Ease.OutQuad, () =>
        {
            _moonImage.Picture = picture;
            nextMoonState.Color = Color.White.WithAlpha(0);
        });
        if (currentDay != LastDay)
            _blinking = Fade.DOFadeLoop(smallMoonByDay[currentDay], BlinkSeconds, 0, BlinkAlpha).After(BlinkDelay);
    }

    void SetDayZero()
    {
        currentDay = 0;
        Show(0);
    }

    void Show(int day)
    {
        for (var i = 0; i < smallMoonByDay.Length; i++) smallMoonByDay[i].Object.SetActive(i == day);
        _moonImage.Picture = moonStatesByDay[day];
    }
}
