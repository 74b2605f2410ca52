/*
 * Follows the vampire through its states: Live, Lay after a beating, and then either Live again,
 * Dead by a stake, or away as a bat. Strike brings it into a fight and beats it down, and the
 * tests then let time pass or trigger the next state. Several of them count onEnemiesFinished,
 * because a beaten vampire holds up the end of the night only while somebody could stake it.
 */
namespace Fenholt.Tests;

public class VampireTests
{
    [Fact]
    public void A_beaten_vampire_gets_up_after_a_while_with_full_health()
    {
        using var field = new Battlefield();
        var wall = field.Put(CollisionLayers.Structure, 0);
        var vampire = Strike(field);
        var place = vampire.Position;
        var blows = wall.Blows.Count;
        // 14 seconds are still within the time it lies down; the next 2.5 go past the end of it.
        field.Run(14);
        Assert.Equal((VampireState.Lay, place, blows), (vampire.VampireState, vampire.Position, wall.Blows.Count));
        // The interaction zone is open only while the vampire lies there, and the collider is
        // absent for as long.
        Assert.True(vampire.InteractionZone.Object.Active);
        Assert.False(vampire.Get<Collider>()!.IsPresent);

        field.Run(2.5f);
        Assert.Equal(
            (VampireState.Live, Battlefield.Numbers("vampire").max_hp, false),
            (vampire.VampireState, vampire.Health, vampire.InteractionZone.Object.Active));
        Assert.True(field.RunUntil(() => wall.Blows.Count > blows + 1, limit: 5));
    }

    [Fact]
    public void Beaten_vampires_stay_down_when_the_day_is_won()
    {
        using var field = new Battlefield();
        var vampire = Strike(field);
        field.Bus.PostEvent(new WinRulePassedEvent(WinType.EnemiesEnded, default));
        // Longer than the 16.5 seconds after which a beaten vampire is up again in the test above.
        field.Run(20);
        Assert.Equal((VampireState.Lay, false), (vampire.VampireState, vampire.Movement.Enabled));
    }

    /// <summary>Otherwise a player without a stake could not win a night in which the clock stands still.</summary>
    [Fact]
    public void The_night_does_not_wait_for_beaten_vampires_that_cannot_be_staked()
    {
        using var field = new Battlefield();
        var finished = 0;
        field.Pool.onEnemiesFinished += () => finished++;
        var zombie = field.Send("zombie", 60);
        Strike(field);
        // The zombie is still alive, so the night cannot be over yet.
        Assert.Equal(0, finished);
        // Long enough for the vampire to get up. It is therefore a living enemy when the zombie
        // dies, and the count must stay at zero.
        field.Run(17);
        zombie.ReceiveDamage(1000, DamageType.Default);
        field.Run(3);
        Assert.Equal(0, finished);
        Strike(field, field.World.Scenes.Active.Find<Vampire>()!);
        // Reported in the very moment of the second beating, without another frame.
        Assert.Equal(1, finished);
    }

    [Fact]
    public void The_night_waits_for_beaten_vampires_that_a_monk_can_stake()
    {
        using var level = new Village(static village => village.Try.day_num = 3);
        var spawner = level.World.Scenes.Active.Find<UnitsGlobalManager>()!.spawner;
        var fallen = spawner.CreateAndSpawnUnit("monk", 5)!;
        spawner.CreateAndSpawnUnit("monk", 5);
        // One of the two monks dies, and the one who is left must be enough to keep the night
        // waiting.
        fallen.ReceiveDamage(1e6f, DamageType.Default);
        var (pool, finished) = (level.World.Scenes.Active.Find<ObjectPool>()!, 0);
        pool.onEnemiesFinished += () => finished++;
        var vampire = (Vampire)pool.GetPooledObject("vampire")!;
        vampire.Position = new(-200, -4, 0);
        level.Run(0.5f);
        vampire.ReceiveDamage(1e6f, DamageType.Default);
        Assert.Equal((VampireState.Lay, 0), (vampire.VampireState, finished));
        // Sets the state directly, as no monk has to walk to the vampire here.
        vampire.SetVampireState(VampireState.Dead);
        Assert.True(level.RunUntil(() => finished == 1, limit: 10));
    }

    [Fact]
    public void A_beaten_vampire_flies_away_in_the_last_hour_of_the_night()
    {
        using var level = new Village(static village => village.Try.day_num = 3);
        level.GoToHour(22);
        var vampire = (Vampire)level.World.Scenes.Active.Find<ObjectPool>()!.GetPooledObject("vampire")!;
        vampire.Position = new(-200, -4, 0);
        level.Run(0.5f);
        vampire.ReceiveDamage(1e6f, DamageType.Default);
        level.Run(1);
        // At 22 o'clock it still lies there like on other occasions; the flight begins only at 23.
        Assert.Equal(VampireState.Lay, vampire.VampireState);
        var bat = vampire.Require<VampireTransformationToBat>()._bat;
        level.GoToHour(23);
        Assert.True(level.RunUntil(() => bat.ActiveInHierarchy, limit: 2));
        // The flight of the bat must not stop the game's time.
        Assert.False(level.World.Time.IsPaused);
    }

    [Theory]
    [InlineData("staked")]
    [InlineData("changed into a bat")]
    public void A_vampire_returns_to_the_pool_when_it_is(string how)
    {
        using var field = new Battlefield();
        var finished = 0;
        field.Pool.onEnemiesFinished += () => finished++;
        // Gives the world a crypt, placed 30 units to the left, before the vampire changes or
        // dies.
        field.World.Scenes.Active.Add(new SceneObject { Position = new(-30, -4, 0), Components = { new Crypt() } });
        var wall = field.Put(CollisionLayers.Structure, 0);
        var vampire = Strike(field);
        field.Run(1);
        if (how == "changed into a bat") vampire.TransformToBat();
        else
        {
            // A stake needs both calls: the animation of the death and the change of state.
            vampire.InteractionZone.vampireAnimator.DieOfPlayer();
            vampire.SetVampireState(VampireState.Dead);
        }
        // Leaves time for the death or the flight to finish, after which the vampire must be
        // switched off and reported once.
        field.Run(16);
        Assert.Equal((false, 1), (vampire.Object.Active, finished));

        Assert.Same(vampire, field.Send("vampire", 2));
        // Blows from the first life are dropped, so the next two must come from the reused
        // vampire.
        wall.Blows.Clear();
        Assert.True(field.RunUntil(() => wall.Blows.Count > 1, limit: 5));
        Assert.Equal((VampireState.Live, Battlefield.Numbers("vampire").max_hp), (vampire.VampireState, vampire.Health));
    }

    /// <summary>
    /// Without a vampire it sends one from the pool to 2, beside a wall at 0 if there is one;
    /// otherwise it beats the given one again. The 1.6 seconds let it act first, so time has passed
    /// when the caller goes on. The vampire is returned in the frame of the beating.
    /// </summary>
    static Vampire Strike(Battlefield field, Vampire? vampire = null)
    {
        vampire ??= (Vampire)field.Send("vampire", 2);
        field.Run(1.6f);
        Assert.True(vampire.ReceiveDamage(1000, DamageType.Default));
        return vampire;
    }
}
