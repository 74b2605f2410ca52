/*
 * Checks small helpers: rotating and shuffling lists, random ids, and the two components that keep
 * a name readable above a character. The random tests use a fixed seed, so that their results
 * repeat from run to run.
 */
using Fenholt.Practice;

namespace Fenholt.Tests;

public class UtilityTests
{
    [Theory]
    [InlineData(0, "ABCD")]
    [InlineData(1, "BCDA")]
    [InlineData(-1, "DABC")]
    [InlineData(6, "CDAB")]
    [InlineData(-9, "DABC")]
    public void Rotating_moves_all_items_round_in_the_list(int shift, string expected)
    {
        List<char> list = [.. "ABCD"];
        // A positive shift takes items from the front to the back. Shifts beyond the length wrap
        // round: 6 acts like 2 on four items, and -9 like -1.
        list.Rotate(shift);
        Assert.Equal(expected, string.Concat(list));
    }

    [Fact]
    public void Shuffling_keeps_all_items_and_gives_every_order_the_same_chance()
    {
        var random = new GameRandom(1);
        var orders = new Dictionary<string, int>();
        for (var i = 0; i < 6000; i++)
        {
            List<char> list = [.. "ABC"];
            list.Shuffle(random);
            var order = string.Concat(list);
            orders[order] = orders.GetValueOrDefault(order) + 1;
        }
        Assert.Equal(["ABC", "ACB", "BAC", "BCA", "CAB", "CBA"], orders.Keys.Order());
        // Each of the six orders is expected 1000 times with a standard deviation of about 29, so
        // a margin of 120 is wide for chance but narrow for a biased shuffle.
        Assert.All(orders.Values, count => Assert.InRange(count, 880, 1120));
    }

    [Fact]
    public void An_id_follows_its_pattern()
    {
        var random = new GameRandom(1);
        for (var i = 0; i < 50; i++)
        {
            Assert.Matches("^[a-z0-9]{4}-[a-z0-9]{4}-[a-z0-9]{4}-[a-z0-9]{4}$", random.RandomFromPattern());
            // In a pattern, x becomes a random letter or digit and the underscore becomes a
            // hyphen.
            Assert.Matches("^[a-z0-9]-[a-z0-9]$", random.RandomFromPattern("x_x"));
        }
    }

    [Fact]
    public void A_name_above_a_character_stays_on_the_side_it_faces_and_is_not_mirrored()
    {
        var name = new SceneObject("Name") { Position = new(1, 2, 0.5f), Components = { new IndependantMoveWith(), new KeepLocalScale() } };
        var pig = new SceneObject("Pig") { Position = new(10, -4, 0), Children = { name } };
        // Can only be set now, because the pig is created with the name already among its
        // children.
        name.Require<IndependantMoveWith>().parentObject = pig.Transform;
        using var world = TestLevel.With(pig);
        world.Run(0.1f);
        Assert.Equal(new Vector3(11, -2, 0.5f), name.Transform.Position);
        pig.Transform.LocalScale = new(-1, 1, 1);
        world.Run(0.1f);
        // Mirroring turns the offset of (1, 2, 0.5) into (-1, 2, -0.5), depth included, while the
        // name keeps a positive scale and stays legible.
        Assert.Equal((new Vector3(9, -2, -0.5f), 1), (name.Transform.Position, name.Transform.Scale.X));
    }
}
