namespace Fenholt.Meta;

/// <summary>One change that an item makes to the hero, and how to take it back.</summary>
public abstract class ItemFunction
{
    protected PlayerChangeHandler? changeHandler;

    public abstract void Function(PlayerChangeHandler handler);
    public abstract void UndoFunction(PlayerChangeHandler handler);
}
