namespace Fenholt.Effects;

/// <summary>Changes the level's music at nightfall, or at once when the level begins there.</summary>
public sealed class SimpleSceneAmbienceController : Component, IOrderedInitializable
{
    public AmbienceClip nightMusicClip = AmbienceClip.Nighttime;

    AmbientMusicSys _ambientMusicSys = null!;

    public int initOrder { get; } = new InitOrderByType(InitOrder.MainModules).order;

    [Inject]
    public void Construct(GlobalInitSystems initSys, AmbientMusicSys ambientMusicSys)
    {
        _ambientMusicSys = ambientMusicSys;
        initSys.order.AddToInitOrder(this);
    }

    public void PerformInit(IReadOnlyDictionary<string, object?> initializeArgs)
    {
        if (initializeArgs.GetValueOrDefault(nameof(LevelConfigArgs.Set)) is not SetDataAccessor set) return;
        if (set.progress.curren_set_try is { skip_day: true }) NightStarted();
        else DayNightCycle.onNight += NightStarted;
    }

    protected override void OnDestroyed() => DayNightCycle.onNight -= NightStarted;

    public void NightStarted() => _ambientMusicSys.PlayClipLooped(nightMusicClip);
}
