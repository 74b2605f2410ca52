/*
 * Builds the back and front layers of an icon from their templates, replacing the previous ones,
 * and fits each into the UI rectangle.
 */
namespace Fenholt.Buildings;

/// <summary>The picture of an undamaged building, as large as the space allows.</summary>
public sealed class BuildingIcon : Component
{
    /// <summary>The layers that are shown now.</summary>
    public SceneObject? front, back;
    public Vector3 defaultLocalScale = Vector3.One;

    public void SetVisual(BuildingIconConfig visual)
    {
        Transform.LocalScale = defaultLocalScale * visual.scaleCoef;
        (back, front) = (Show(visual.backSprite, instead: back), Show(visual.frontSprite, instead: front));
    }

    SceneObject? Show(Template? layer, SceneObject? instead)
    {
        // The old layer goes even if the new entry has none; the null returned below then clears
        // the field.
        instead?.Destroy();
        if (layer is null) return null;
        var shown = layer.Build();
        Object.Children.Add(shown);
        shown.Require<BuildingLayer>().Show(BuildingLook.Whole);
        if (World.Drawing.Art?.File(shown.Require<Rig>().Figure).Area is not { } figure) return shown;
        var room = Require<UIRect>().Rect;
        // The smaller ratio keeps the proportions and fits both sides: a room of 200 by 100 and a
        // figure of 50 by 50 give min(4, 2) = 2.
        var size = MathF.Min(room.Width / figure.Width, room.Height / figure.Height);
        shown.Transform.LocalScale = new(size, size, 1);
        shown.Transform.LocalPosition = new(room.Center.X - figure.Center.X * size, room.Bottom - figure.Bottom * size, 0);
        return shown;
    }
}
