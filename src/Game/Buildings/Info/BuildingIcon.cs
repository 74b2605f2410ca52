namespace Fenholt.Buildings;

public sealed class BuildingIcon : Component
{
    public Image front = null!;
    public Image back = null!;
    public Vector3 defaultLocalScale = Vector3.One;

    public void SetVisual(BuildingIconConfig visual)
    {
        Transform.LocalScale = defaultLocalScale * visual.scaleCoef;
        Show(front, visual.frontSprite);
        Show(back, visual.backSprite);
    }

    static void Show(Image layer, string? picture)
    {
        layer.Enabled = picture is not null;
        if (picture is not null) layer.Picture = picture;
    }
}
