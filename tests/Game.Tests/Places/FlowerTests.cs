/*
 * Checks the fields of biting flowers: how fast they hurt the hero, what a destroyed field leaves
 * behind, and when the hero warns of them. Both tests first wait twelve seconds in the morning so
 * that the flowers are there. They then put the hero or a pig onto a flower and compare health,
 * coins or spoken words.
 */
namespace Fenholt.Tests;

public class FlowerTests
{
    [Fact]
    public void Flowers_bite_once_a_second_and_the_last_one_of_a_field_drops_coins()
    {
        using var level = new Village();
        var spawner = level.World.Scenes.Active.Find<FlowerSpawner_V2>()!;
        level.GoToHour(10);
        level.Run(12);
        var flowers = spawner.Object.GetAllBelow<DeadFlower_V2>();
        Assert.Equal(WildsValues.FlowersInField, flowers.Count);

        level.Hero.attack.targetLayers = [];
        level.Hero.movement.Position = flowers[0].Position with { Y = -4 };
        level.Run(0.1f);
        // Flowers within one unit all bite, so the upper limit grows with their number: two of
        // them may bite twelve times in five seconds.
        var (before, around) = (level.Hero.Health, flowers.Count(flower => MathF.Abs(flower.Position.X - flowers[0].Position.X) < 1));
        level.Run(5);
        // A flower that was about to bite can do so six times in five seconds.
        Assert.InRange(before - level.Hero.Health, 4, 6 * around * WildsValues.FlowerHurtsHero);

        level.Hero.movement.Position = new(0, -4, 0);
        level.Run(0.1f);
        var coins = Coins();
        // The damage equals a flower's full health, so one blow destroys each.
        foreach (var flower in flowers) flower.Require<StruckProp>().ReceiveDamage(WildsValues.FlowersHealth, DamageType.Default);
        level.Run(2);
        Assert.Equal(coins + WildsValues.CoinsInField, Coins());
        level.Run(4);
        Assert.False(spawner.Transform.Parent!.Object.Active);

        int Coins() => level.World.Scenes.Active.FindAll<Coin>().Count;
    }

    [Fact]
    public void The_player_is_told_once_when_flowers_hurt_a_pig_in_view()
    {
        using var stay = new Stay(day: 2, hour: 10);
        stay.Run(12);
        var (flower, words) = (stay.Find<DeadFlower_V2>(), stay.Find<Aside>().words);
        var pig = stay.Scene.FindAll<WoodCutterObject>()[0];
        pig.SetDestination(flower.Position);
        pig.Movement.Position = pig.Position with { X = flower.Position.X };
        stay.Run(1.2f);
        // The pig is already being bitten, but the hero is too far away to see it and must say
        // nothing.
        var hasHeard = words.Phrase == Phrase.Of("hero.flowers-bite");
        stay.Find<Player>().movement.Position = pig.Position with { X = flower.Position.X - 6 };
        stay.Run(1.2f);
        Assert.Equal((false, true, Phrase.Of("hero.flowers-bite")), (hasHeard, pig.Health < pig.MaxHealth, words.Phrase));
        // Clearing the words makes a repeated warning visible.
        words.Phrase = Phrase.Empty;
        stay.Run(1.2f);
        Assert.Equal(Phrase.Empty, words.Phrase);
    }
}
