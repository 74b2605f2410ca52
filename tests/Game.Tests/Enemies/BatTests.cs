/*
 * Checks the dive, the dodging and the reuse of the bat enemy on a Battlefield, where real game
 * components run in simulated time. Each test sends a bat from the pool, runs the clock for a
 * fixed time or until a condition holds, and then compares positions, health or counted bites.
 * Where a dive matters, the test first waits for attackActive and measures from that moment.
 */
namespace Fenholt.Tests;

public class BatTests
{
    [Fact]
    public void A_bat_dives_at_the_hero_bites_once_and_returns_to_its_height()
    {
        using var field = new Battlefield(heroX: 20);
        var bites = 0;
        field.Hero.onReceiveDamage.AddListener(() => bites++);
        var bat = (BatObject)field.Send("bat", 40);
        Assert.True(field.RunUntil(() => bat.attackActive, limit: 15));
        // Taken in the frame in which the attack begins, so the last comparison demands an exact
        // return to this point.
        var home = bat.Position;
        var ready = field.World.Time.Now;

        Assert.True(field.RunUntil(() => bites > 0, limit: 2));
        Assert.InRange(field.World.Time.Now - ready, 0.9, 1.1);
        Assert.InRange(bat.Position.Y, -4, -3);
        field.Run(1.5f);
        Assert.Equal((1, home), (bites, bat.Position));
    }

    [Theory]
    [InlineData(-80)]
    [InlineData(80)]
    public void A_bat_from_either_side_stays_above_the_town(float x)
    {
        using var field = new Battlefield();
        var bat = field.Send("bat", x);
        field.Run(20);
        // The first 20 seconds bring the bat in from 80 units away. After that its position is
        // sampled once a second.
        for (var i = 0; i < 20; i++)
        {
            field.Run(1);
            Assert.InRange(bat.Position.X, -25, 25);
        }
    }

    [Fact]
    public void A_bat_dodges_hits_only_while_it_evades()
    {
        using var field = new Battlefield();
        var bat = (BatObject)field.Send("bat", 40);
        field.Run(0.1f);
        var place = bat.Position;
        bat.SetEvade(true);
        Assert.False(bat.ReceiveDamage(1000, DamageType.Default));
        Assert.True(bat.evadeActive);
        field.Run(0.3f);
        // An evading bat also stays where it is, so place must be unchanged after 0.3 seconds.
        Assert.Equal((Battlefield.Numbers("bat").max_hp, place), (bat.Health, bat.Position));

        bat.SetEvade(false);
        Assert.True(bat.ReceiveDamage(1000, DamageType.Default));
    }

    [Fact]
    public void A_bat_killed_in_a_dive_falls_and_can_be_reused()
    {
        using var field = new Battlefield(heroX: 20);
        var bat = (BatObject)field.Send("bat", 24);
        Assert.True(field.RunUntil(() => bat.attackActive, limit: 15));
        field.Run(0.5f);
        bat.ReceiveDamage(1000, DamageType.Default);
        field.Run(1);
        // -4 is the ground height at which Send places enemies.
        Assert.Equal(-4, bat.Position.Y);
        field.Run(1);

        Assert.Same(bat, field.Send("bat", 24));
        var bites = 0;
        field.Hero.onReceiveDamage.AddListener(() => bites++);
        Assert.True(field.RunUntil(() => bites > 0, limit: 15));
    }
}
