/*
 * Lets a simple player fight for a minute in each of three underground rooms. Every tenth of a
 * second he releases all keys, drinks if he is weak, and then either turns to the nearest threat
 * or walks on. He presses no attack key. The test passes if he is still alive at the end but has
 * lost some health on the way.
 */
namespace Fenholt.Tests;

/// <summary>Plays a new hero with a club, who turns to the nearest enemy and drinks a potion when he is hurt.</summary>
public class FirstDaysBelowTests
{
    const float Look = 0.1f, Reach = 2, Hurt = 0.4f, BetweenDraughts = 2;

    [Theory]
    [InlineData("room-pit")]
    [InlineData("room-den")]
    [InlineData("room-crypt")]
    public void A_new_hero_survives_a_minute_underground(string room)
    {
        using var page = new OpenPage(room);
        var (hero, input, least, drinksFrom) = (page.Find<Player>(), page.World.Input, float.PositiveInfinity, 0f);
        while (!hero.InDungeon) page.Run(Look);
        page.Run(1);
        for (var time = 0f; time < 60 && !page.World.Time.IsPaused; time += Look)
        {
            input.ReleaseAll();
            if (hero.Health < Hurt * hero.MaxHealth && time > drinksFrom)
            {
                page.Tap(Key.Digit2);
                drinksFrom = time + BetweenDraughts;
            }
            // A vampire counts only while it is in the Live state, and enemies on another level
            // are ignored.
            var enemy = page.World.Scenes.Active.FindAll<Enemy>().Where(IsThreat).MinBy(Distance);
            if (enemy is not null) Face(enemy.Position.X - hero.Position.X);
            else
            {
                input.Press(room == "room-crypt" ? Key.A : Key.D);
                // Repairs the bridges.
                if (room == "room-den") input.Tap(Key.F);
            }
            page.Run(Look);
            least = MathF.Min(least, hero.Health);
        }
        // The hero's death pauses the game and leaves him his last health.
        Assert.False(page.World.Time.IsPaused);
        // A hero who was not hurt at all would have met no real danger, and the minute would prove
        // nothing.
        Assert.True(least < hero.MaxHealth);

        float Distance(Enemy enemy) => MathF.Abs(enemy.Position.X - hero.Position.X);
        bool IsThreat(Enemy enemy) => enemy is { Health: > 0 } and not Vampire { VampireState: not VampireState.Live }
            && MathF.Abs(enemy.Position.Y - hero.Position.Y) < Reach;

        void Face(float way)
        {
            // He also presses a key when the enemy is close but behind him: at -1 with a scale of
            // 1 the product is negative, so he turns left.
            if (MathF.Abs(way) > Reach || way * hero.Transform.LocalScale.X < 0) input.Press(way < 0 ? Key.A : Key.D);
        }
    }
}
