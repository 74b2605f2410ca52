namespace Fenholt.Buildings;

/// <summary>A separate building site that adds up the work done on it. At 100 it is finished.</summary>
public abstract class BuildZone : Component
{
    public const float Whole = 100;

    /// <summary>Seconds from the first work until the saws are heard, from the last work until they stop, and of the final flash.</summary>
    const float SawsAfter = 0.4f, SilentAfter = 0.2f, BlinkTime = 0.3f;

    public required BuildInteractionZone zone;
    public required Scaffolds scaffolds;

    /// <summary>Seconds that one builder needs.</summary>
    public float buildTime = 12;

    /// <summary>The simple structure that stands there in the end, if there is one.</summary>
    public Base? FinishedBuilding { get; set; }

    public AudioPool? finishSound;

    float _sinceProgress = SilentAfter;

    public event Action? OnBuildFinish;

    public float progress { get; private set; }

    public void IncrementProgress(float step)
    {
        if (progress >= Whole || step <= 0) return;
        if (_sinceProgress >= SilentAfter) scaffolds.LetWorkBeHeard(true, SawsAfter);
        _sinceProgress = 0;
        progress += step;
        if (progress >= Whole) FinishBuild();
    }

    /// <summary>Does half of the work at once, for tools.</summary>
    public void IncreaseProgress() => IncrementProgress(50);

    public void FinishBuilding() => IncrementProgress(Whole + 1);

    protected override void OnCreated()
    {
        zone.site = this;
        scaffolds.isHeardAtWork = true;
        scaffolds.Init(this);
        zone.buyFunc?.onBought.AddListener(StartAssemble);
    }

    protected override void OnEnabled()
    {
        if (zone.buyFunc is null or { bought: true }) StartAssemble();
    }

    protected override void OnFrame()
    {
        var wasAtWork = _sinceProgress < SilentAfter;
        _sinceProgress += World.Time.Delta;
        IncrementProgress(zone.buildPower * World.Time.Delta * Whole / buildTime);
        if (wasAtWork && _sinceProgress >= SilentAfter) scaffolds.LetWorkBeHeard(false);
    }

    void StartAssemble() => scaffolds.Assemble(permanent: false);

    protected virtual void FinishBuild()
    {
        zone.Require<Collider>().Enabled = false;
        zone.SendHome();
        scaffolds.LetWorkBeHeard(false);
        scaffolds.audioMag?.PlayAudio(finishSound);
        Object.Add(new SpriteBlink { SpriteToBlink = [.. scaffolds.scaffolds], BlinkDuration = BlinkTime }).BlinkOnce();
        OnBuildFinish?.Invoke();
    }
}

/// <summary>For structures that are upgraded several times. The scaffolds fly away, and the site is removed.</summary>
public sealed class RestartableBuildZone : BuildZone
{
    const float SecondsToFly = 4;

    protected override void FinishBuild()
    {
        scaffolds.Disassemble();
        base.FinishBuild();
        Object.Destroy(SecondsToFly);
    }
}
