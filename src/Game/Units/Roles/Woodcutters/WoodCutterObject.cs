namespace Fenholt.Units;

/// <summary>The first unit of every settlement: it works by day, and defends the walls with an axe at night.</summary>
public sealed class WoodCutterObject : WorkerUnit
{
    public required WoodCutterAnimationController _animController;

    public override void Sit() => _animController.Sit();
}
