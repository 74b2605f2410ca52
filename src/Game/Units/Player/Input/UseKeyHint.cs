namespace Fenholt.Units;

/// <summary>The picture of the use key over something that waits for it. Only the nearest one shows.</summary>
public sealed class UseKeyHint : Component
{
    public required Canvas canvas;

    /// <summary>For what the key does only where nothing else waits for it.</summary>
    public bool isSpare;

    protected override void OnEnabled()
    {
        UseKey.Add(this);
        // Below a wall that faces left, the letter still reads from left to right.
        if (Transform.Scale.X < 0) Transform.LocalScale *= new Vector3(-1, 1, 1);
    }

    protected override void OnDisabled() => UseKey.Remove(this);
}
