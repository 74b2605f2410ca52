namespace Fenholt.Practice;

/// <summary>Keeps a text or a bar from being mirrored when the character that carries it turns round.</summary>
public sealed class KeepLocalScale : Component
{
    Vector3 _currentLocalScale;

    protected override void OnCreated() => _currentLocalScale = Transform.LocalScale;
    protected override void OnFrame() => Transform.LocalScale = _currentLocalScale with { X = Transform.Scale.X > 0 ? 1 : -1 };
}
