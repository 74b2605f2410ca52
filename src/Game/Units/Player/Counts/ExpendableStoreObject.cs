namespace Fenholt.Units;

/// <summary>A count of items that are used up one by one.</summary>
public sealed class ExpendableStoreObject : CountStoreObject
{
    public event Action? onUse;

    /// <summary>Also works at 0, which leaves -1. Below 0 it does nothing.</summary>
    public void UseExpendable()
    {
        if (Count < 0) return;
        Count--;
        onUse?.Invoke();
    }
}
