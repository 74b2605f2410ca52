namespace Fenholt.Buildings;

/// <summary>A site of its own, which counts the work that is done on it: at 100 it is finished.</summary>
public abstract class BuildZone : Component
{
    public const float Whole = 100;

    /// <summary>Seconds from the first blow to the saws, from the last one until they fall silent, and of the sign that all is done.</summary>
    const float SawsAfter = 0.4f, SilentAfter = 0.2f, BlinkTime = 0.3f;

    public required BuildInteractionZone zone;
    public required Scaffolds scaffolds;

    /// <summary>Seconds that one builder takes.</summary>
    public float buildTime = 12;

    /// <summary>What stands there in the end, where that is one simple structure.</summary>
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

    /// <summary>Half of the work at once, for tools.</summary>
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

/// <summary>For what is enlarged several times. Its scaffolds fly away, and nothing of it is left.</summary>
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
