namespace Fenholt.Units;

/// <summary>The first unit of every settlement: it works by day, and by night it stands behind the walls with an axe.</summary>
public sealed class WoodCutterObject : WorkerUnit
{
    public WoodCutterAnimationController _animController = null!;

    public override void Sit() => _animController.Sit();
}
