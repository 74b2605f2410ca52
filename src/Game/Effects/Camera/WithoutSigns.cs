namespace Fenholt.Effects;

/// <summary>Hides all texts and marks above the world while it is enabled.</summary>
public sealed class WithoutSigns : Component
{
    protected override void OnEnabled() => World.Drawing.ShowsSigns = false;
    protected override void OnDisabled() => World.Drawing.ShowsSigns = true;
}
