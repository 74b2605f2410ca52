namespace Fenholt.Units;

/// <summary>A number that several parts of a level share, such as recruits, acorns or grenades. ChangeValue never lets it fall below 0.</summary>
public class CountStoreObject
{
    public event Action? OnValueChange;

    public int Count { get; protected set; }

    /// <summary>Does nothing and returns false if the result would be negative.</summary>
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
