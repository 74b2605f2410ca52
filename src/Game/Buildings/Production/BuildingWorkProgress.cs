namespace Fenholt.Buildings;

/// <summary>The production time of one product, with a bar, and a mark for each finished one.</summary>
public sealed class BuildingWorkProgress : WorkProgress
{
    const float Whole = 1.01f;

    public Image? progressBar;

    /// <summary>Covers the bar while nothing more can be made.</summary>
    public Image? overlayProgressBar;
    public SceneObject[] checkmarks = [];
    public float TimeToProduce { get; set; } = 10;

    readonly Timer _timer = new();
    DayNightCycle DayNightCycle = null!;

    public event Action? onTimerFinished;

    public int ProducedCount { get; private set; }

    /// <summary>Finished products that wait for the hero.</summary>
    public int UnitsReady { get; set; }
    public int MaxProducedCount => checkmarks.Length;

    [Inject]
    void Construct(DayNightCycle dayNightCycle) => DayNightCycle = dayNightCycle;

    /// <summary>Changes the production time, and keeps the finished fraction of the next product.</summary>
    public void Setup(float productionTime)
    {
        TimeToProduce = productionTime;
        Init(ProducedCount, Progress);
    }

    /// <param name="progress">The finished fraction of the next product.</param>
    public void Init(int alreadyProduced, float progress)
    {
        _timer.Restart();
        _timer.Evaluate(TimeToProduce * progress);
        ShowProgress(progress);
        ShowProduced(alreadyProduced);
    }

    public void ShowProduced(int count)
    {
        ProducedCount = Math.Min(count, MaxProducedCount);
        UnitsReady = count;
        for (var i = 0; i < checkmarks.Length; i++) checkmarks[i].SetActive(i < count);
        overlayProgressBar?.FillAmount = CheckMaxProducedCount() ? 1 : 0;
    }

    public bool CheckMaxProducedCount() => ProducedCount >= MaxProducedCount;

    /// <summary>Called every frame while a unit works.</summary>
    public void EvaluateProgress()
    {
        _timer.Evaluate(World.Time.Delta * DayNightCycle.CurrentTick);
        ShowProgress(_timer.ElapsedTime / TimeToProduce);
        if (Progress < Whole) return;
        _timer.Restart();
        ShowProgress(0);
        onTimerFinished?.Invoke();
    }

    void ShowProgress(float value)
    {
        Progress = value;
        progressBar?.FillAmount = value;
    }
}
