namespace Fenholt.Units;

/// <summary>A number that several parts of a level share: recruits, acorns, grenades. It never falls below 0 by a change.</summary>
public class CountStoreObject
{
    public event Action? OnValueChange;

    public int count { get; protected set; }
    public int Count => count;

    /// <summary>Refused when less than nothing would be left.</summary>
    public virtual bool ChangeValue(int delta)
    {
        if (count + delta < 0) return false;
        OverwriteValue(count + delta);
        return true;
    }

    public virtual void OverwriteValue(int value)
    {
        count = value;
        OnValueChange?.Invoke();
    }
}
