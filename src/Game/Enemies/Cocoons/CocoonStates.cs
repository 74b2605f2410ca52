namespace Fenholt.Enemies;

public sealed class CocoonIdleState : State
{
    public CocoonTornedState _tornedState = null!;
    public SpiderCocoon _spiderCocoon = null!;
    public LightWeightSpotRange _spot = null!;

    public override State? RunCurrentState()
    {
        if (_spot.CollidedWithObstacle) _spiderCocoon.BeginTearing();
        return _spiderCocoon.IsTorn ? _tornedState : this;
    }
}

public sealed class CocoonTornedState : State
{
    public SceneObject _liveCocoon = null!;
    public SceneObject _tornedCocoon = null!;

    public override void RunOnStart()
    {
        _liveCocoon.SetActive(false);
        _tornedCocoon.SetActive(true);
    }

    public override State? RunCurrentState() => this;
}
