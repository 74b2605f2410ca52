namespace Fenholt.Units;

public sealed class WoodCutterBuildState : BuildState
{
    public WoodCutterAnimationController anim = null!;

    protected override string LogName => "WoodCutterBuildState";

    protected override void Hammer(bool value) => anim.Hammer(value);
}
