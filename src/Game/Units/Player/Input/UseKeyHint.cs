namespace Fenholt.Units;

/// <summary>The picture of the use key over something that waits for it. Only the nearest one shows.</summary>
public sealed class UseKeyHint : Component
{
    public required Canvas canvas;

    /// <summary>For what the key does only where nothing else waits for it.</summary>
    public bool isSpare;

    protected override void OnEnabled() => UseKey.Add(this);
    protected override void OnDisabled() => UseKey.Remove(this);
}
