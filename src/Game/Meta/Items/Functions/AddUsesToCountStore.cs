namespace Fenholt.Meta;

/// <summary>Adds all items of a kind to a counter of the level. Each later change of the counter uses one up.</summary>
public sealed class AddUsesToCountStore : ItemFunction
{
    public required CountStoreObject storeObject;
    public required Item item;

    public override void Function(PlayerChangeHandler handler)
    {
        storeObject.ChangeValue(item.Count);
        storeObject.OnValueChange += UseOne;
    }

    public override void UndoFunction(PlayerChangeHandler handler)
    {
        storeObject.OnValueChange -= UseOne;
        storeObject.ChangeValue(-item.Count);
    }

    void UseOne() => item.ChangeCount(-1);
}
