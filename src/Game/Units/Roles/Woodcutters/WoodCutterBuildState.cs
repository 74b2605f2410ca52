using Fenholt.Characters.Units.Melee.States;
using Fenholt.Units;

namespace Fenholt.Characters.Units.Melee.WoodCutter.States;

public sealed class WoodCutterBuildState : BuildState
{
    public WoodCutterAnimationController anim = null!;

    protected override string LogName => "WoodCutterBuildState";

    protected override void Hammer(bool value) => anim.Hammer(value);
}
