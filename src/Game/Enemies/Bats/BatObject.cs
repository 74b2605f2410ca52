namespace Fenholt.Enemies;

/// <summary>Flies over the walls and dives at characters behind them.</summary>
public sealed class BatObject : Enemy
{
    const float DodgeTime = 0.15f;
    const int DodgeVibrato = 3;
    const float FlashTime = 0.1f;
    const float FallTime = 0.45f;

    static readonly Vector3 s_dodge = new(-1.5f, 0, 0);
    static readonly Color s_dodgeColor = new(0, 1, 0, 0.25f);

    /// <summary>The chance, in percent, that the bat evades hits for a while after a rest.</summary>
    public float EvadeChance { get; set; }

    /// <summary>Seconds that a dive takes, there and back.</summary>
    public float attackTime;

    /// <summary>The part of that time for the way down, in percent.</summary>
    public float attack_Return;

    /// <summary>Height at which the dead bat lies.</summary>
    public float groundHeight;

    bool _canEvade, _hasBitten;
    Vector3 _home, _prey;
    Tween? _attackSequence;
    Sequence? _evadeSequence;
    ChangeColor _changeColor = null!;
    BatAnimationController _animController = null!;

    public bool attackActive => _attackSequence is { IsOver: false };
    public bool evadeActive => _evadeSequence is { IsOver: false };

    protected override void OnCreated()
    {
        _changeColor = Require<ChangeColor>();
        _animController = Object.GetBelow<BatAnimationController>(includeInactive: true)!;
    }

    /// <summary>Dives at the target and returns to its place.</summary>
    public void AttackTo(Vector3 enemyPositon)
    {
        _attackSequence?.Complete();
        (_home, _prey, _hasBitten) = (Position, enemyPositon, false);
        Movement.Enabled = false;
        Movement.RotateTowards(enemyPositon);
        _animController.Pike(true);
        if (_attackSequence is not null) _attackSequence.Restart();
        else _attackSequence = World.Tweens.Run(this, 0, 1, attackTime, Dive).Eased(Ease.Linear).OnComplete(() => Movement.Enabled = true);
    }

    public override bool ReceiveDamage(float dmg, DamageType dmgtype)
    {
        if (!_canEvade) return base.ReceiveDamage(dmg, dmgtype);
        Evade();
        return false;
    }

    public void Evade()
    {
        _evadeSequence?.Complete();
        _evadeSequence = World.Tweens.Sequence().Append(Transform.PunchPosition(s_dodge, DodgeTime, DodgeVibrato, addsUp: true));
        _changeColor.SwitchColor(s_dodgeColor, FlashTime);
        _changeColor.SwitchOpacity(s_dodgeColor.A, FlashTime);
    }

    public void SetEvade(bool value) => _canEvade = value;

    public override void Die()
    {
        _attackSequence?.Kill();
        _evadeSequence?.Kill();
        base.Die();
        Transform.MoveYTo(groundHeight, FallTime).Eased(Ease.InQuad);
    }

    protected override void ResetToDefault()
    {
        base.ResetToDefault();
        _canEvade = false;
    }

    /// <summary>The position during a dive, which goes from 0 to 1.</summary>
    void Dive(float share)
    {
        var down = attack_Return / 100;
        if (share < down)
        {
            share /= down;
            MoveTo(_home, _prey, Ease.InQuad.At(share), Ease.InBack.At(share));
            return;
        }
        if (!_hasBitten) Bite();
        share = (share - down) / (1 - down);
        MoveTo(_prey, _home, Ease.InOutSine.At(share), Ease.InOutQuad.At(share));
    }

    void MoveTo(Vector3 from, Vector3 to, float x, float y) =>
        Position = Position with { X = float.Lerp(from.X, to.X, x), Y = float.Lerp(from.Y, to.Y, y) };

    void Bite()
    {
        _hasBitten = true;
        _animController.Pike(false);
        _animController.Attack(true);
    }
}
