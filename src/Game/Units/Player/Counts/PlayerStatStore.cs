namespace Fenholt.Units;

/// <summary>A stat that grows with levels and is modified by items.</summary>
public sealed class PlayerStatStore
{
    public event Action? OnValueChange;

    public int LevelUpValue { get; set; }
    public float BaseValue { get; set; }

    /// <summary>The full length of the stat's bar, not a limit.</summary>
    public float MaxValue { get; set; }
    public float modifierValue;

    public int Level { get; private set; }
    public float OverallValue => BaseValue + modifierValue;

    public void Init() => (Level, modifierValue) = (1, 0);

    public void LevelUp(int levels)
    {
        for (; levels > 0; levels--)
        {
            BaseValue += LevelUpValue;
            OnValueChange?.Invoke();
            Level++;
        }
    }

    public void ChangeValue(float delta)
    {
        modifierValue += delta;
        OnValueChange?.Invoke();
    }
}
