namespace Fenholt.Units;

/// <summary>Builds, and breaks doors open. It comes to the walls only when it is sent there.</summary>
public sealed class EngineerObject : WorkerUnit
{
    public required EngineerAnimationController _animationController;

    protected override void ListenForCall(bool listens) { }

    public override void Sit() => _animationController.Sit();
}
