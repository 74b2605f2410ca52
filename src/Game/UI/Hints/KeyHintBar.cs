namespace Fenholt.UI;

/// <summary>Names the key for what can be done here and now, until the player knows it.</summary>
public sealed class KeyHintBar : HintBar
{
    /// <summary>One of <see cref="KnownKeys"/>.</summary>
    public required string key;

    /// <summary>Only for a hero who has somebody with him.</summary>
    public bool forSquad;

    [Inject(Optional = true)] Player? _hero = null;
    [Inject(Optional = true)] GameSceneTutorlalManager? _lessons = null;

    KnownKeys? _known;

    /// <summary>Nobody reads in a fight, and a lesson has hints of its own.</summary>
    bool IsOfUse =>
        Enabled && _hero is not { EnemiesNear: true } && _lessons?.CurrentState is null && (!forSquad || HasCompany)
        && (_known ??= Object.Scene!.Find<KnownKeys>())?.Knows(key) != true;

    bool HasCompany => _hero?.recruitSystem is { } squad && squad.BackRecruits.Concat(squad.FrontRecruits).Any(static unit => unit.Alive());

    public override void PlayerEnterTrigger()
    {
        if (!IsOfUse) return;
        base.PlayerEnterTrigger();
        if (forSquad) _hero!.recruitSystem.OnRecruitReleased += GoWithLast;
    }

    public override void PlayerExitTrigger()
    {
        base.PlayerExitTrigger();
        if (forSquad && _hero is not null) _hero.recruitSystem.OnRecruitReleased -= GoWithLast;
    }

    // Who has joined the hero needs no call.
    protected override void OnDisabled()
    {
        if (isTriggered) PlayerExitTrigger();
    }

    void GoWithLast(UnitObject released)
    {
        if (!IsOfUse) PlayerExitTrigger();
    }
}
