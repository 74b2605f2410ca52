namespace Fenholt.Effects;

/// <summary>Shows how badly a unit is hurt: no wounds, some wounds, many wounds.</summary>
public class WoundSpriteHandler : Component
{
    public SceneObject secondWoundStage = null!;
    public SceneObject thirdWoundStage = null!;

    /// <summary>The percentages of health below which the second and the third stage show.</summary>
    public float secondWoundStagePercent = 67;
    public float thirdWoundStagePercent = 33;

    SceneObject? _currentWoundStage;

    protected UnitObject unit { get; private set; } = null!;

    public virtual void Init(UnitObject unit) => this.unit = unit;

    /// <returns>Whether the look has changed.</returns>
    public bool EvaluateWounds(float health)
    {
        var percent = health / unit.MaxHealth * 100;
        if (percent > secondWoundStagePercent) return Show(null);
        if (percent < thirdWoundStagePercent) return Show(thirdWoundStage);
        return percent < secondWoundStagePercent && percent > thirdWoundStagePercent && Show(secondWoundStage);
    }

    bool Show(SceneObject? stage)
    {
        if (stage == _currentWoundStage) return false;
        _currentWoundStage?.SetActive(false);
        stage?.SetActive(true);
        _currentWoundStage = stage;
        return true;
    }
}
