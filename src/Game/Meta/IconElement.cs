namespace Fenholt.Meta;

static class IconElement
{
    /// <summary>Adds a picture to the centre of another element.</summary>
    public static UIRect Create(string picture, string name, Vector2 size, SceneObject parent)
    {
        var rect = new UIRect { Size = size };
        parent.Children.Add(new SceneObject(name)
        {
            Components = { rect, new Image { Picture = picture, KeepsAspect = true, TakesPointer = false } },
        });
        return rect;
    }
}
