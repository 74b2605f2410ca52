namespace Fenholt.Units;

/// <summary>A stat that grows by levels and is changed by items.</summary>
public sealed class PlayerStatStore
{
    public event Action? OnValueChange;

    public int level;
    public int levelUpValue;
    public float BaseValue { get; set; }

    /// <summary>The full length of the stat's bar, not a limit.</summary>
    public float MaxValue { get; set; }
    public float modifierValue;

    public float Level => level;
    public float LevelUpValue => levelUpValue;
    public float OverallValue => BaseValue + modifierValue;

    public void Init() => (level, modifierValue) = (1, 0);

    public void LevelUp(int levels)
    {
        for (; levels > 0; levels--)
        {
            BaseValue += levelUpValue;
            OnValueChange?.Invoke();
            level++;
        }
    }

    public void ChangeValue(float delta)
    {
        modifierValue += delta;
        OnValueChange?.Invoke();
    }
}
