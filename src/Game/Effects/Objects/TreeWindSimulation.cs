namespace Fenholt.Effects;

/// <summary>Sways all trees of a wood in the same wind.</summary>
public sealed class TreeWindSimulation : Component
{
    /// <summary>Trees at a greater distance from the camera are not visible.</summary>
    const float Seen = 45;

    public float _windForce = 1;
    public float _maxRotationAngle = 10;

    /// <summary>The difference in sway between the first and the last tree.</summary>
    public float _offsetRange = 1;

    /// <summary>How fast the wind changes.</summary>
    public float _noiseScale = 0.1f;
    public float _rotationScale = 0.1f;
    public float _scaleRange = 0.1f;

    /// <summary>The seconds that a gust takes for one unit along the strip. 0: it reaches all trees at once.</summary>
    public float gustDelay;
    public List<SceneObject> _treeTemplates = [];

    (Quaternion Rotation, Vector3 Scale)[] _calm = [];

    protected override void OnFirstRun() =>
        _calm = [.. _treeTemplates.Select(static tree => (tree.Transform.LocalRotation, tree.Transform.LocalScale))];

    protected override void OnFrame()
    {
        if (World.Drawing.Camera is not { } camera) return;
        for (var i = 0; i < _treeTemplates.Count; i++)
        {
            var tree = _treeTemplates[i].Transform;
            if (MathF.Abs(tree.Position.X - camera.Position.X) > Seen) continue;
            var wind = Math.Clamp(Noise(((float)World.Time.Now - tree.Position.X * gustDelay) * _noiseScale) * _windForce, 0, 1);
            var sway = (2 * wind - 1) * _maxRotationAngle + (2f * i / _treeTemplates.Count - 1) * _offsetRange;
            var tilt = float.DegreesToRadians(sway * _rotationScale);
            // The wind blows to the right.
            tree.LocalRotation = _calm[i].Rotation * Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(sway), 0, -tilt);
            tree.LocalScale = _calm[i].Scale * (1 + (2 * wind - 1) * _scaleRange);
        }
    }

    /// <summary>Smooth noise from 0 to 1.</summary>
    static float Noise(float at)
    {
        var cell = MathF.Floor(at);
        var share = at - cell;
        var (left, right) = (Slope((int)cell) * share, Slope((int)cell + 1) * (share - 1));
        return 0.5f + float.Lerp(left, right, share * share * share * (share * (share * 6 - 15) + 10));
    }

    static float Slope(int cell)
    {
        var hash = (uint)cell * 2654435761;
        hash ^= hash >> 15;
        return (hash * 2246822519 >> 8) / (float)(1 << 23) - 1;
    }
}
