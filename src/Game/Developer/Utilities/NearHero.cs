namespace Fenholt.Developer;

/// <summary>Tries out whatever is nearest to the hero.</summary>
public sealed class NearHero : Component
{
    Player _player = null!;

    [Inject]
    void Construct(Player player) => _player = player;

    [ButtonMethod("Hurt the nearest building")]
    public void HurtBuilding() => Nearest<BuildingActionsPanel>(
        static panel => panel.building.state is Building.State.Idle or Building.State.Repearing)?.DealTenPercentDamageToBuilding();

    [ButtonMethod("Burst the nearest zombie's head")]
    public void BurstHead() => Burst(static zombie => zombie.ExplodeHead);

    [ButtonMethod("Burst the nearest zombie's side")]
    public void BurstSide() => Burst(static zombie => zombie.ExplodeSide);

    [ButtonMethod("Burst the nearest zombie's hand")]
    public void BurstHand() => Burst(static zombie => zombie.ExplodeHand);

    void Burst(Func<Zombie, Action> way)
    {
        if (Nearest<Zombie>(static zombie => zombie.Health > 0) is { } zombie) zombie.DieOf(way(zombie));
    }

    T? Nearest<T>(Func<T, bool> suits) where T : Component =>
        Object.Scene!.FindAll<T>().Where(suits).MinBy(thing => MathF.Abs(thing.Position.X - _player.Position.X));
}
