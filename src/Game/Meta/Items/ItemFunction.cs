namespace Fenholt.Meta;

/// <summary>One effect of an item on the hero, which can be undone.</summary>
public abstract class ItemFunction
{
    protected PlayerChangeHandler? changeHandler;

    /// <summary>Whether the item would have an effect now.</summary>
    public virtual bool IsOfUse(PlayerChangeHandler handler) => true;

    public abstract void Function(PlayerChangeHandler handler);
    public abstract void UndoFunction(PlayerChangeHandler handler);
}
