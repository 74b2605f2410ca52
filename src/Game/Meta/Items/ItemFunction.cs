namespace Fenholt.Meta;

/// <summary>One change that an item makes to the hero, and how to take it back.</summary>
public abstract class ItemFunction
{
    protected PlayerChangeHandler? changeHandler;

    /// <summary>False where an item would only be wasted.</summary>
    public virtual bool IsOfUse(PlayerChangeHandler handler) => true;

    public abstract void Function(PlayerChangeHandler handler);
    public abstract void UndoFunction(PlayerChangeHandler handler);
}
