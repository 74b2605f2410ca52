namespace Fenholt.Units;

/// <summary>Builds, and walks to another part of the site every few seconds.</summary>
public sealed class EngineerBuildState : BuildState
{
    const float ShortestWay = 1;

    public required EngineerAnimationController anim;

    /// <summary>The shortest and the longest time at one place, in seconds.</summary>
    public Vector2 minMaxTimeToWalk = new(4, 8);

    double _staysUntil;
    bool _walks;

    protected override string LogName => "EngineerBuildState";

    public override void RunOnStart()
    {
        base.RunOnStart();
        _walks = true;
    }

    public override State? RunCurrentState()
    {
        if (base.RunCurrentState() != this) return idleState;
        if (Site is null) return this;
        if (_walks)
        {
            if (Stands) StayForAWhile();
        }
        else if (World.Time.Now >= _staysUntil && Site.zoneObject.TryGet<BoxCollider>(out var ground)) Walk(ground.Bounds);
        return this;
    }

    protected override void Hammer(bool value) => anim.Building(value);

    void StayForAWhile()
    {
        _walks = false;
        _staysUntil = World.Time.Now + World.Random.Range(minMaxTimeToWalk.X, minMaxTimeToWalk.Y);
        Hammer(true);
    }

    void Walk(Bounds ground)
    {
        _walks = true;
        Hammer(false);
        // If the new place is too near, take the one opposite.
        var x = World.Random.Range(ground.MinX, ground.MaxX);
        if (MathF.Abs(x - recruit.Position.X) < ShortestWay) x = ground.MinX + ground.MaxX - x;
        recruit.SetDestination(recruit.Position with { X = x });
    }
}
