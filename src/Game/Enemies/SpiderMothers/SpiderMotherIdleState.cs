namespace Fenholt.Enemies;

/// <summary>Recovers from the last action, then walks until she can bite or give birth.</summary>
public sealed class SpiderMotherIdleState : State
{
    public required SpiderMotherSpotState _spotState;
    public required SpiderMotherBirthState _birthState;
    public required LightWeightSpotRange _closeSpot;
    public required EnemyAIBehaviourModifier _aiMod;
    public float _timeToGiveBirth;
    public float _attackCd;

    /// <summary>Seconds of rest after a bite or a birth.</summary>
    public float _actionCd;

    readonly Timer _birthTimer = new();
    readonly Timer _attackCdTimer = new();

    public override void RunOnStart()
    {
        _birthTimer.Start();
        _attackCdTimer.Start();
        _aiMod.Enabled = false;
    }

    /// <summary>Resets the timers when the spider is reused.</summary>
    public void Forget()
    {
        _birthTimer.Stop();
        _attackCdTimer.Stop();
    }

    public override void RunOnExit() => _aiMod.Enabled = false;

    public override State? RunCurrentState()
    {
        _birthTimer.Evaluate(World.Time.Delta);
        _attackCdTimer.Evaluate(World.Time.Delta);
        if (_birthTimer.ElapsedTime <= _actionCd || _attackCdTimer.ElapsedTime <= _actionCd)
        {
            _aiMod.Enabled = false;
            return this;
        }
        _aiMod.Enabled = true;
        if (_birthTimer.ElapsedTime >= _timeToGiveBirth)
        {
            _birthTimer.Stop();
            return _birthState;
        }
        if (_attackCdTimer.ElapsedTime < _attackCd || !_closeSpot.CollidedWithObstacle) return this;
        _attackCdTimer.Stop();
        return _spotState;
    }
}
