namespace Fenholt.Units;

/// <summary>The first unit of every settlement: it works by day, and by night it stands behind the walls with an axe.</summary>
public sealed class WoodCutterObject : WorkerUnit
{
    public required WoodCutterAnimationController _animController;

    public override void Sit() => _animController.Sit();
}
