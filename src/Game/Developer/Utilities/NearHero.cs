/*
 * Gives each button one action on the closest suitable object. Most methods pass a filter to
 * Nearest, which searches the scene anew at each press, and then call the object that it returns;
 * if nothing suits, the press does nothing. The zombie buttons go through Burst, which adds the
 * kind of death. The squad and spitter buttons look up a system of the scene instead.
 */
namespace Fenholt.Developer;

/// <summary>Tests functions of the object that is nearest to the hero.</summary>
public sealed class NearHero : Component
{
    const float Fast = 60, Always = 100, Blazing = 2;

    Player _player = null!;

    [Inject]
    void Construct(Player player) => _player = player;

    /// <summary>
    /// The distance is measured to the panel and not to its building, because the damage method
    /// belongs to the panel.
    /// </summary>
    [ButtonMethod("Hurt the nearest building")]
    public void HurtBuilding() => Nearest<BuildingActionsPanel>(static panel => panel.building.state.Stands())?.DealTenPercentDamageToBuilding();

    [ButtonMethod("Mend half of the nearest building")]
    public void MendBuilding() => Nearest<Building>(static building => building.state.Stands())?.integrity.HealHalfOfHPLack();

    [ButtonMethod("Let the nearest fire blaze")]
    public void Blaze() => Nearest<Burn>(static fire => fire.IsActiveAndEnabled)?.SetSize(Blazing);

    [ButtonMethod("Burst the nearest zombie's head")]
    public void BurstHead() => Burst(static zombie => zombie.ExplodeHead);

    [ButtonMethod("Burst the nearest zombie's side")]
    public void BurstSide() => Burst(static zombie => zombie.ExplodeSide);

    [ButtonMethod("Burst the nearest zombie's hand")]
    public void BurstHand() => Burst(static zombie => zombie.ExplodeHand);

    [ButtonMethod("Let the nearest enemy run")]
    public void Hurry() => Nearest<Enemy>(static enemy => enemy.Health > 0)?.SetSpeed(Fast);

    [ButtonMethod("Call the nearest enemy here")]
    public void Call()
    {
        // A disabled guide is passed over, even if it is nearer.
        if (Nearest<EnemyAIBehaviourModifier>(static guide => guide.IsActiveAndEnabled) is not { } guide) return;
        guide.ClearSpot();
        guide.ChangeDestination(_player.Position);
    }

    [ButtonMethod("Let the nearest enemy choose its target")]
    public void Free() => Nearest<EnemyAIBehaviourModifier>(static guide => guide.IsActiveAndEnabled)?.SetCustomDestinationType();

    [ButtonMethod("Stop guiding the nearest enemy")]
    public void Abandon() => Nearest<EnemyAIBehaviourModifier>(static guide => guide.IsActiveAndEnabled)?.DisableMod();

    [ButtonMethod("Sharpen the nearest fork")]
    public void Sharpen()
    {
        // Only weapons with a unit above them in the hierarchy count, so one without an owner is
        // not chosen.
        if (Nearest<MeleeAttack>(static weapon => weapon.Object.GetAbove<UnitObject>() is not null) is not { } weapon) return;
        weapon.UpgradeDamage(2 * weapon.Damage);
        weapon.UpgradeCritChance(Always);
        weapon.UpgradeCritDamage(Always);
    }

    [ButtonMethod("Let the squad guard a wall from here")]
    public void StayOnGuard()
    {
        if (Object.Scene!.Find<RecruitmentSystem>() is not { } squad) return;
        // Joins both rows into one array. Its elements may be null, and such places are skipped.
        foreach (var pig in (UnitObject?[])[.. squad.FrontRecruits, .. squad.BackRecruits]) pig?.StayAndDefenceWalls();
    }

    [ButtonMethod("Let the nearest guards look back")]
    public void LookAway()
    {
        // Groups without recruits are passed over, so a farther group that has some is chosen
        // instead.
        if (Nearest<RecruitsStacking>(static guards => guards.RecruitsCount > 0) is not { } guards) return;
        foreach (var pig in (UnitObject?[])[.. guards.frontRecruits, .. guards.backRecruits]) guards.RotateAgainstThis(pig);
    }

    [ButtonMethod("Send spitters after the hero")]
    public void SendSpitters()
    {
        if (Object.Scene!.Find<NearMonstersController>()?.Model is not { } hunters) return;
        // Both sides receive a wave, but only the one on the hero's side of zero is started: at X
        // = -5 the left one, at X = 0 or 5 the right one.
        hunters.SetLeftWave(Spitters(WaveDirection.Left));
        hunters.SetRightWave(Spitters(WaveDirection.Right));
        if (_player.Position.X < 0) hunters.StartLeftWave();
        else hunters.StartRightWave();

        static WaveConfig Spitters(WaveDirection side) => new() { direction = side, enemyList = { new("zombie_spider", 3, 0, 1) } };
    }

    /// <summary>
    /// The caller chooses the method before the zombie is known. Here it is bound to the zombie
    /// that was found and handed to DieOf as an action. The health filter keeps dead zombies from
    /// being chosen.
    /// </summary>
    void Burst(Func<Zombie, Action> way)
    {
        if (Nearest<Zombie>(static zombie => zombie.Health > 0) is { } zombie) zombie.DieOf(way(zombie));
    }

    /// <summary>
    /// Compares only the horizontal distance. With the hero at 10 and objects at 4 and 13, the
    /// distances are 6 and 3, so the one at 13 is returned. The result is null if nothing suits,
    /// which callers must handle.
    /// </summary>
    T? Nearest<T>(Func<T, bool> suits) where T : Component =>
        Object.Scene!.FindAll<T>().Where(suits).MinBy(thing => MathF.Abs(thing.Position.X - _player.Position.X));
}
