namespace Fenholt.Practice;

/// <summary>Columns of layered pictures. Each layer moves slower than the previous one and reappears on the other side of the view.</summary>
public sealed class Parallax : Component
{
    /// <summary>The fraction of the camera's movement that the nearest layer follows, and the decrease for each further layer.</summary>
    public float closestLayerSpeed = 1;
    public float speedDecrement = 0.2f;

    List<List<SpriteRenderer>> _parent = [];
    Vector3 _prevCameraPos;

    protected override void OnFirstRun() => _parent =
    [
        .. Transform.Children.Select(
            static column => column.Children.Select(static layer => layer.Object.Get<SpriteRenderer>()).OfType<SpriteRenderer>().ToList()),
    ];

    protected override void OnFrame()
    {
        if (World.Drawing.Camera is not { } camera || _parent.Count == 0) return;
        var place = camera.Position;
        if (_prevCameraPos.IsSameAs(Vector3.Zero)) _prevCameraPos = place;
        if (place.IsSameAs(_prevCameraPos)) return;

        var way = place.X - _prevCameraPos.X;
        _prevCameraPos = place;
        var view = MathF.Abs(place.Z - _parent[0][0].Position.Z) * 2 * MathF.Tan(camera.FieldOfView * MathF.PI / 360) * camera.Aspect * 0.25f;
        foreach (var column in _parent)
        {
            var speed = closestLayerSpeed;
            foreach (var sprite in column)
            {
                sprite.Position += new Vector3(way * speed, 0, 0);
                Wrap(sprite, place.X, view);
                speed -= speedDecrement;
            }
        }
    }

    static void Wrap(SpriteRenderer sprite, float cameraX, float view)
    {
        var width = sprite.LocalBounds.Width * sprite.Transform.LocalScale.X;
        if (sprite.Position.X <= cameraX - view - width) Move(sprite, 3 * width);
        if (sprite.Position.X >= cameraX + view + width) Move(sprite, -3 * width);
    }

    static void Move(SpriteRenderer sprite, float way) => sprite.Position = new(sprite.Position.X + way, sprite.Position.Y, 0);
}
