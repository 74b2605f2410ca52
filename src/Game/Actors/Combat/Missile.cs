namespace Fenholt.Actors;

/// <summary>Everything that is thrown or shot, and moved by physics.</summary>
public abstract class Missile : Component
{
    public Body RB { get; private set; } = null!;

    protected override void OnCreated() => RB = Require<Body>();

    /// <summary>Removes a missile that is still flying. One that has landed stays.</summary>
    public void Vanish()
    {
        if (!RB.IsKinematic) Object.Dismiss();
    }
}
