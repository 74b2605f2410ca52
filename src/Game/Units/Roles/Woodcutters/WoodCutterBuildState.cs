/*
 * Runs the shared building work with the hammer animation of the woodcutter.
 */
namespace Fenholt.Units;

public sealed class WoodCutterBuildState : BuildState
{
    public required WoodCutterAnimationController anim;

    protected override string LogName => "WoodCutterBuildState";

    protected override void Hammer(bool value) => anim.Hammer(value);
}
