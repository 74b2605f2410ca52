/*
 * Follows a shield carrier as it loses and regains its shield in the hero's squad, at the wall
 * line and outside both. Most blows are dealt directly and measured by shieldHealth, and waits are
 * measured by shieldRecoveryTime, so the tests keep to the unit's own numbers. One test leaves the
 * fighting to a zombie instead.
 */
namespace Fenholt.Tests;

public class ShieldCarrierTests
{
    const string Type = "shield_bearer";

    /// <summary>
    /// Six woodcutters fill the back row, so the carrier without a shield finds no room there and
    /// stays in front.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(6, true)]
    public void Steps_back_in_the_squad_while_it_has_no_shield_if_there_is_room(int others, bool stays)
    {
        using var field = Village.InPeace();
        field.GoTo(-60);
        var carrier = (ShieldCarrier)field.Spawn(Type, -60);
        // The carrier is called before the others exist, so the front row is settled before the
        // back row fills.
        field.Press(Key.W);
        for (var i = 0; i < others; i++) field.Spawn("woodcutter", -60);
        field.Press(Key.W);
        Assert.Equal([carrier], field.Squad.FrontRecruits);

        // This blow is one short of shieldHealth and leaves the shield up. The next one breaks it,
        // and what is left of its 30 does not reach the health; the third blow takes the full 30.
        carrier.ReceiveDamage(carrier.shieldHealth - 1, DamageType.Crushing);
        Assert.True(carrier.HasShield);
        carrier.ReceiveDamage(30, DamageType.Crushing);
        Assert.Equal((false, carrier.MaxHealth, stays, !stays), (
            carrier.HasShield, carrier.Health, field.Squad.FrontRecruits.Contains(carrier), field.Squad.BackRecruits.Contains(carrier)));
        carrier.ReceiveDamage(30, DamageType.Crushing);
        Assert.Equal(carrier.MaxHealth - 30, carrier.Health);

        field.Run(carrier.shieldRecoveryTime + 1);
        Assert.Equal((true, 1), (carrier.HasShield, carrier.ShieldStrength));
        Assert.Contains(carrier, field.Squad.FrontRecruits);
    }

    [Fact]
    public void Two_of_them_take_turns_in_front_of_the_wall()
    {
        using var field = Village.InPeace();
        field.GoTo(-60);
        var (first, second) = ((ShieldCarrier)field.Spawn(Type, 12), (ShieldCarrier)field.Spawn(Type, 8));
        field.GoToHour(16);
        field.Run(8);
        var line = field.Town.RightLine.stacking!;
        Assert.Equal([first], line.frontRecruits);
        Assert.Contains(second, line.backRecruits);
        Assert.True(first.Position.X > line.Position.X && second.Position.X < line.Position.X);

        first.ReceiveDamage(10000, DamageType.Crushing);
        field.Run(3);
        Assert.Equal([second], line.frontRecruits);
        Assert.Contains(first, line.backRecruits);

        // Since the blow, 3 seconds more than the recovery time have passed, yet the second keeps
        // the front: a restored shield alone does not make them swap.
        field.Run(first.shieldRecoveryTime);
        Assert.Equal([second], line.frontRecruits);
    }

    [Fact]
    public void Goes_ahead_of_the_hero_to_stop_an_enemy_and_comes_back()
    {
        using var field = Village.InPeace();
        field.GoTo(55);
        var carrier = (ShieldCarrier)field.Spawn(Type, 55);
        field.Press(Key.W);
        field.Run(4);
        var enemy = field.Send("zombie", 65, health: 1e6f);
        // ShieldStrength is 1 for a whole shield, so a value below 1 shows that the zombie has
        // struck. The carrier must then stand between the hero at 55 and the enemy.
        Assert.True(field.RunUntil(() => carrier.ShieldStrength < 1, limit: 8));
        Assert.InRange(carrier.Position.X, 55.5f, enemy.Position.X);

        enemy.ReceiveDamage(1e7f, DamageType.Default);
        Assert.True(field.RunUntil(() => carrier.Occupied, limit: 3));
        Assert.Equal([carrier], field.Squad.FrontRecruits);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Goes_behind_the_wall_when_its_shield_breaks_outside_the_squad(bool isEnemyNear)
    {
        using var field = Village.InPeace();
        var carrier = (ShieldCarrier)field.Spawn(Type, 15);
        // The zombie stands still 3 units away, to show that an enemy close by does not keep the
        // carrier from retreating.
        if (isEnemyNear) field.Send("zombie", 18, health: 1e6f).Movement.Enabled = false;
        field.Run(1);
        carrier.ReceiveDamage(carrier.shieldHealth, DamageType.Crushing);
        field.Run(1);
        Assert.Equal(field.Town.RightLine.stacking, carrier.Stacking);
    }
}
