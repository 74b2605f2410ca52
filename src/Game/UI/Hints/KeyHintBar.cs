namespace Fenholt.UI;

/// <summary>Shows the key for an action that is possible here, until the player knows it.</summary>
public sealed class KeyHintBar : HintBar
{
    /// <summary>One of <see cref="KnownKeys"/>.</summary>
    public required string key;

    /// <summary>True if the hint is shown only while pigs follow the hero.</summary>
    public bool forSquad;

    [Inject(Optional = true)] Player? _hero = null;
    [Inject(Optional = true)] GameSceneTutorlalManager? _lessons = null;

    KnownKeys? _known;

    /// <summary>False in a fight, when the player cannot read, and during lessons, which have their own hints.</summary>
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

    // A pig that has joined the hero needs no hint to call it.
    protected override void OnDisabled()
    {
        if (isTriggered) PlayerExitTrigger();
    }

    void GoWithLast(UnitObject released)
    {
        if (!IsOfUse) PlayerExitTrigger();
    }
}
