namespace Fenholt.Actors;

/// <summary>Whatever is thrown or shot, and flies by physics.</summary>
public abstract class Missile : Component
{
    public Body RB { get; private set; } = null!;

    protected override void OnCreated() => RB = Require<Body>();

    /// <summary>Before it strikes anybody. What has come down already stays there.</summary>
    public void Vanish()
    {
        if (!RB.IsKinematic) Object.Dismiss();
    }
}
