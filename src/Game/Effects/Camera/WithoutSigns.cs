namespace Fenholt.Effects;

/// <summary>While it is enabled, nothing written or marked lies over the world.</summary>
public sealed class WithoutSigns : Component
{
    protected override void OnEnabled() => World.Drawing.ShowsSigns = false;
    protected override void OnDisabled() => World.Drawing.ShowsSigns = true;
}
