/*
 * Takes a cocoon from whole to torn. The idle state only asks for the tear and leaves once IsTorn
 * is set, so a cocoon remembered as torn moves on without any contact. The torn state is final.
 */
namespace Fenholt.Enemies;

public sealed class CocoonIdleState : State
{
    public required CocoonTornedState _tornedState;
    public required SpiderCocoon _spiderCocoon;
    public required LightWeightSpotRange _spot;

    public override State? RunCurrentState()
    {
        if (_spot.CollidedWithObstacle) _spiderCocoon.BeginTearing();
        return _spiderCocoon.IsTorn ? _tornedState : this;
    }
}

public sealed class CocoonTornedState : State
{
    public required SceneObject _liveCocoon;
    public required SceneObject _tornedCocoon;

    public override void RunOnStart()
    {
        _liveCocoon.SetActive(false);
        _tornedCocoon.SetActive(true);
    }

    public override State? RunCurrentState() => this;
}
