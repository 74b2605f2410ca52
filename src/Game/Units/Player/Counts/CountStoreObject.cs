namespace Fenholt.Units;

/// <summary>A number that several parts of a level share: recruits, acorns, grenades. It never falls below 0 by a change.</summary>
public class CountStoreObject
{
    public event Action? OnValueChange;

    public int Count { get; protected set; }

    /// <summary>Refused when less than nothing would be left.</summary>
    public virtual bool ChangeValue(int delta)
    {
        if (Count + delta < 0) return false;
        OverwriteValue(Count + delta);
        return true;
    }

    public virtual void OverwriteValue(int value)
    {
        Count = value;
        OnValueChange?.Invoke();
    }
}
