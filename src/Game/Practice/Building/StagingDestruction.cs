namespace Fenholt.Practice;

/// <summary>Shows the damage of a simple structure in three stages, on all stage sprites below it.</summary>
public sealed class StagingDestruction : Component
{
    const float Intact = 100;

    public float secondStageHealthPercent = 67;
    public float thirdStageHealthPercent = 33;

    List<SpriteStage> _stages = [];

    public event Action? OnStageDestroyed;

    /// <summary>The percentage of health at which the current stage began.</summary>
    public float currentStageHealth { get; private set; } = Intact;

    // Stages of the next level are below this object too, but belong to another component.
    protected override void OnCreated() => _stages =
        Object.GetAllBelow<SpriteStage>(includeInactive: true).FindAll(stage => stage.Object.GetAbove<StagingDestruction>() == this);

    /// <param name="healthProcent">The fraction of its health, from 0 to 1.</param>
    public void CheckDestruction(float healthProcent, float delayTime)
    {
        if (Object.ActiveInHierarchy) StartRoutine(Check(healthProcent * 100, delayTime));
        else StopAllRoutines();
    }

    IEnumerator<Wait> Check(float percent, float delay)
    {
        if (percent >= Intact)
        {
            currentStageHealth = Intact;
            Show(0);
            yield break;
        }
        var stage = percent < thirdStageHealthPercent ? 2 : percent < secondStageHealthPercent && percent > thirdStageHealthPercent ? 1 : 0;
        var began = stage == 2 ? thirdStageHealthPercent : secondStageHealthPercent;
        if (stage == 0 || began == currentStageHealth) yield break;
        OnStageDestroyed?.Invoke();
        currentStageHealth = began;
        yield return Wait.Seconds(delay);
        Show(stage);
    }

    void Show(int stage)
    {
        foreach (var sprite in _stages) sprite.ChangeSprite(stage);
    }
}
