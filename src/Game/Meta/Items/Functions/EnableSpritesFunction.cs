namespace Fenholt.Meta;

/// <summary>Shows pictures on the hero that are otherwise hidden. They are found by the names of their objects.</summary>
public sealed class EnableSpritesFunction : ItemFunction
{
    public List<string> spriteNames = [];

    readonly List<PictureRenderer> _sprites = [];

    public override void Function(PlayerChangeHandler handler)
    {
        changeHandler = handler;
        foreach (var sprite in handler.Object.GetAllBelow<PictureRenderer>())
            if (spriteNames.Contains(sprite.Object.Name))
                _sprites.Add(sprite);
        Show(true);
    }

    public override void UndoFunction(PlayerChangeHandler handler)
    {
        Show(false);
        _sprites.Clear();
    }

    void Show(bool isShown)
    {
        foreach (var sprite in _sprites)
            if (sprite.Alive())
                sprite.Enabled = isShown;
    }
}
