/*
 * Follows the flamethrower through his cycle of burning and refilling, at the walls and in the
 * squad. Fuel decides his place: with fuel he belongs in the front row or leaves it to attack, and
 * with an empty tank he waits in the back row. Tests change the tank directly with SetZeroFuel and
 * RefillFuel where waiting for the real use would take too long. In the wall tests the hero is
 * sent to -60 first, so the units act without him.
 */
namespace Fenholt.Tests;

public class FlamethrowerTests
{
    const string Type = "flamethrower";

    [Fact]
    public void Burns_enemies_at_the_wall_until_the_fuel_is_low_and_then_refills()
    {
        using var field = Village.InPeace();
        field.GoTo(-60);
        var pyro = (FlamethrowerObject)field.Spawn(Type, 12);
        var tank = pyro.Require<Flamethrower_FuelContainer>();
        field.GoToHour(18);
        field.Run(6);
        Assert.Equal(field.Town.RightLine.stacking, pyro.Stacking);

        pyro.IsImmortal = true;
        var enemy = field.Send("zombie", pyro.Position.X + 3.5f, health: 1e6f);
        enemy.Movement.Enabled = false;
        Assert.True(field.RunUntil(() => enemy.IsBurning, limit: 2));
        // Half the number of calls a full tank lasts, in seconds: a capacity of 40 with 1 per call
        // would give 20. It only limits the waiting below.
        var untilEmpty = tank.Capacity / tank._fuelConsumePerCall / 2;
        Assert.True(field.RunUntil(() => tank.CurrentFuel < 0.35f * tank.Capacity, limit: untilEmpty));
        Assert.True(field.RunUntil(() => tank.Reloading, limit: untilEmpty));
        field.Run(2);
        Assert.False(enemy.IsBurning);
        // Together with the 2 seconds above this ends half a second after the refill time, so the
        // flame must return soon after the tank is full.
        field.Run(tank._refuelTime - 1.5f);
        Assert.True(field.RunUntil(() => enemy.IsBurning, limit: 2));
    }

    [Fact]
    public void Goes_to_the_next_wall_when_one_breaks_even_if_it_was_at_none()
    {
        using var field = Village.InPeace();
        field.GoTo(-60);
        field.GoToHour(18);
        var pyro = field.Spawn(Type, 12);
        field.Run(2);
        // He is still at no wall when the wall breaks, which is the case that this test is about.
        Assert.Null(pyro.Stacking);
        field.Town["barricade-right-1"].ReceiveDamage(1e6f, DamageType.Crushing);
        field.Run(6);
        Assert.Equal(field.Town.RightHallLine.stacking, pyro.Stacking);
    }

    [Fact]
    public void Several_of_them_at_the_wall_do_not_overlap()
    {
        using var field = Village.InPeace();
        field.GoTo(-60);
        var pyros = Enumerable.Range(0, 3).Select(i => field.Spawn(Type, 12 + i)).ToArray();
        foreach (var pyro in pyros) pyro.IsImmortal = true;
        field.GoToHour(18);
        field.Run(6);
        field.Send("zombie", 34, health: 1e6f).Movement.Enabled = false;
        // They spawn only 1 apart and must keep at least that gap between their drawn models while
        // they attack.
        Assert.True(field.RunUntil(() => Distance() >= 1, limit: 10), $"{Distance()}");

        float Distance()
        {
            var places = pyros.Select(static pyro => pyro._modelTransform!.Position.X).Order().ToArray();
            // Pairs each sorted position with the next and takes the smallest gap: 12, 13.5 and
            // 14.2 would give 0.7 and fail.
            return places.Zip(places.Skip(1), static (one, next) => next - one).Min();
        }
    }

    [Fact]
    public void Stays_in_the_back_row_after_a_refill_while_the_front_row_is_full()
    {
        using var field = Village.InPeace();
        field.GoTo(55);
        var pyro = (FlamethrowerObject)field.Spawn(Type, 55);
        var tank = pyro.Require<Flamethrower_FuelContainer>();
        // The tank is emptied before the call so that he joins the back row, and the three shield
        // bearers can fill the front before he has fuel again.
        tank.SetZeroFuel();
        for (var i = 0; i < 3; i++) field.Spawn("shield_bearer", 55);
        field.Press(Key.W);
        tank.RefillFuel();
        field.Run(1);
        Assert.Equal((3, true), (field.Squad.FrontRecruits.Count, field.Squad.BackRecruits.Contains(pyro)));
    }

    [Fact]
    public void Leaves_the_squad_to_burn_an_enemy_and_waits_in_it_for_fuel()
    {
        using var field = Village.InPeace();
        field.GoTo(55);
        var pyro = (FlamethrowerObject)field.Spawn(Type, 55);
        var tank = pyro.Require<Flamethrower_FuelContainer>();
        field.Press(Key.W);
        Assert.Equal([pyro], field.Squad.FrontRecruits);
        var enemy = field.Send("zombie", 62, health: 1e6f);
        enemy.Movement.Enabled = false;
        Assert.True(field.RunUntil(() => enemy.IsBurning, limit: 8));
        Assert.False(pyro.Occupied);

        Assert.True(field.RunUntil(() => tank.Empty, limit: 0.6f * tank.Capacity / tank._fuelConsumePerCall));
        field.Run(3);
        // In the squad an empty tank stays empty; he does not start a refill by himself.
        Assert.Equal((true, false), (tank.Empty, tank.Reloading));
        Assert.Equal([pyro], field.Squad.BackRecruits);
        tank.RefillFuel();
        // No time passes between the refill and this check, so the change of row must follow from
        // RefillFuel itself.
        Assert.Equal([pyro], field.Squad.FrontRecruits);
    }
}
