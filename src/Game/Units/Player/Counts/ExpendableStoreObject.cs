namespace Fenholt.Units;

/// <summary>A count of things that are used up one by one.</summary>
public sealed class ExpendableStoreObject : CountStoreObject
{
    public event Action? onUse;

    /// <summary>The last use leaves -1; only then nothing more happens.</summary>
    public void UseExpendable()
    {
        if (Count < 0) return;
        Count--;
        onUse?.Invoke();
    }
}
