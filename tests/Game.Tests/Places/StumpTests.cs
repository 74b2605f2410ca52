/*
 * Plays a village in which a pig lives at a stump, and checks both its daily round and its sale.
 * Each test starts its own Village and takes the stump controller and its pig from the active
 * scene. The hero is set down beside the stump or far from it, the clock is moved or a key is
 * pressed, and the level then runs until the result shows.
 */
namespace Fenholt.Tests;

/// <summary>Uses the stump of the full level.</summary>
public class StumpTests
{
    [Fact]
    public void The_pig_wanders_by_day_hides_from_the_hero_and_sleeps_at_night()
    {
        using var level = new Village();
        var (stump, pig) = Stump(level);
        level.GoToHour(10);
        var (least, most) = (0f, 0f);
        // The condition records how far the pig strays to either side and returns false, so the
        // run lasts its full 40.
        level.RunUntil(() =>
        {
            (least, most) = (MathF.Min(least, pig.Position.X - stump.Position.X), MathF.Max(most, pig.Position.X - stump.Position.X));
            return false;
        }, 40);
        Assert.True(pig.Object.Active && most - least > 4 && least >= -WildsValues.StumpPigWanders && most <= WildsValues.StumpPigWanders);

        Visit(level, stump);
        Assert.True(level.RunUntil(() => !pig.Object.Active, 6));
        Assert.True(stump.eyes.Active && stump.buyFunc.Object.Active);

        // Short visits must not lock the pig out of its stump.
        level.Hero.movement.Position = new(0, -4, 0);
        Assert.True(level.RunUntil(() => pig.Object.Active, 1));
        level.Run(1);
        Visit(level, stump);
        level.RunUntil(() => stump.buyFunc.Object.Active, 4);
        level.Hero.movement.Position = new(0, -4, 0);
        level.Run(4);
        Assert.True(pig.Object.Active);

        level.GoToHour(18);
        Assert.True(level.RunUntil(() => !pig.Object.Active, 8));
        level.Run(1);
        Assert.False(stump.eyes.Active || stump.buyFunc.Object.Active);
    }

    [Fact]
    public void A_bought_pig_joins_the_hero_and_is_saved()
    {
        using var level = new Village();
        var (stump, pig) = Stump(level);
        var coins = level.Data.resources.getResource(DataStrings.Resources.coins)!;
        var units = level.Data.GetMapData("map-1")!.units;
        var (before, price) = (units.unitsCount, stump.buyFunc.Price);
        level.GoToHour(10);
        Visit(level, stump);
        Assert.True(level.RunUntil(() => stump.buyFunc.Object.Active, 4));
        level.Run(0.1f);
        coins.value = price - 1;
        // One coin short of the price, the key must take nothing.
        Press(level, Key.F);
        Assert.Equal((price - 1, false), (coins.value, stump.IsPaid));

        // With twice the price in hand, the second press must not charge again: 2 * price - price
        // leaves price.
        coins.value = 2 * price;
        Press(level, Key.F);
        Press(level, Key.F);
        level.Hero.movement.Position = new(stump.Position.X - 40, -4, 0);
        level.Run(4);
        Assert.Equal((price, before + 1), (coins.value, units.unitsCount));
        Assert.IsType<WoodCutterObject>(Assert.Single(level.Hero.recruitSystem.BackRecruits));
        Assert.False(pig.Object.Active || stump.playerSpot.Object.Active || stump.buyFunc.Object.Active);
    }

    static (PigStumpEventController, RecruitPig) Stump(Village level)
    {
        var stump = level.World.Scenes.Active.Find<PigStumpEventController>()!;
        return (stump, stump.pig);
    }

    /// <summary>
    /// Only X differs from the place, by one unit to the left.
    /// </summary>
    static void Visit(Village level, Component place) => level.Hero.movement.Position = place.Position with { X = place.Position.X - 1 };

    static void Press(Village level, Key key)
    {
        // Each half gets its own run, so the game sees the key both down and up.
        level.World.Input.Press(key);
        level.Run(0.05f);
        level.World.Input.Release(key);
        level.Run(0.05f);
    }
}
