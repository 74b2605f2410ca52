/*
 * Checks which tank a can of fuel fills when several flamethrowers stand around the hero at X 0.
 * Put builds pigs with small tanks of 4 units, and the text cases give their fuel before and
 * after.
 */
namespace Fenholt.Tests;

public class FuelTests
{
    [Theory]
    [InlineData("2 2 2", "2 4 2")]
    [InlineData("1 3 4", "4 3 4")]
    [InlineData("4 4 4", "4 4 4")]
    [InlineData("0r 3 3", "0 4 3")]
    public void A_can_of_fuel_refills_the_emptiest_tank_or_else_the_nearest(string before, string after)
    {
        using var field = new Battlefield(heroX: 0);
        // The distances to the hero are 1.8, 0.5 and 1.5, so with "2 2 2" the middle tank wins the
        // tie.
        float[] places = [-1.8f, 0.5f, 1.5f];
        var tanks = before.Split(' ').Select((fuel, i) => Put(field, places[i], fuel)).ToArray();
        field.Run(0.1f);
        InventoryItems.FuelRefill.UseExpendable();
        field.Run(10.1f);
        Assert.Equal(after, string.Join(' ', tanks.Select(tank => tank.CurrentFuel)));
    }

    /// <param name="fuel">What is left of 4, and "r" if the tank is being refilled.</param>
    static Flamethrower_FuelContainer Put(Battlefield field, float x, string fuel)
    {
        var pig = Pig.Put(field, x);
        var gauge = new SceneObject("Gauge");
        gauge.Transform.SetParent(pig.Transform);
        var moves = new Animator { Controller = new() { Triggers = ["Reload"], States = { new AnimatorState("Stand") } } };
        pig.Object.Add(moves);
        var tank = new Flamethrower_FuelContainer
        {
            Capacity = 4,
            _fuelConsumePerCall = 1,
            _pyro = pig,
            _spriteMaskParent = gauge.Transform,
            _animator = pig.Object.Add<FlamethrowerAnimationController>(),
        };
        pig.Object.Add(tank);
        // The first character is the fuel that remains: "3" consumes one unit of 4, and "0r"
        // consumes all four. A tank marked "r" must be passed over, so the next emptiest gets the
        // fuel.
        for (var left = 4 - (fuel[0] - '0'); left > 0; left--) tank.ConsumeFuel();
        tank.Reloading = fuel.EndsWith('r');
        return tank;
    }
}
