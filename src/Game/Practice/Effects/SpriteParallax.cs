namespace Fenholt.Practice;

/// <summary>A picture that repeats endlessly and follows a fraction of the camera's movement.</summary>
public sealed class SpriteParallax : Component
{
    public required Transform camera;

    /// <summary>0 stays fixed in the world, 1 moves with the camera.</summary>
    public float parallaxEffect;
    public float horizontalSwapOffset;

    float _length;
    float _startPos;

    protected override void OnCreated()
    {
        var bounds = Require<SpriteRenderer>().Bounds;
        (_length, _startPos) = (bounds.MaxX - bounds.MinX, Position.X);
    }

    protected override void OnFrame()
    {
        var x = camera.Position.X;
        Position = Position with { X = _startPos + x * parallaxEffect };
        var left = x * (1 - parallaxEffect);
        if (left > _startPos + _length) _startPos += _length + horizontalSwapOffset;
        else if (left < _startPos - _length) _startPos -= _length + horizontalSwapOffset;
    }
}
