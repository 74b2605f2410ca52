/*
 * Follows ground enemies through their whole life: walking to the town at x = 0, breaking what
 * blocks them, striking, burning, dying and coming back from the pool. The tests put passive
 * Target objects on a Battlefield and read the blows these have noted, or listen to the hero and
 * to the pool's onEnemiesFinished. Times are chosen around the moments at which animations strike
 * or bodies disappear, so changes to clips or to the balance can move them.
 */
namespace Fenholt.Tests;

public class EnemyTests
{
    [Theory]
    [InlineData("zombie", -20)]
    [InlineData("zombie", 20)]
    [InlineData("zombie_fast", 20)]
    [InlineData("juggernaut", -20)]
    [InlineData("zombie_spider", 20)]
    public void Enemies_destroy_what_blocks_their_way_and_continue_to_the_town(string id, float x)
    {
        using var field = new Battlefield();
        var damage = Battlefield.Numbers(id).combat_params.damage;
        // Three plain blows or two of 1.5 times the damage bring the wall down. It stands halfway,
        // for example at 10 for an enemy that starts at 20.
        var wall = field.Put(CollisionLayers.Structure, x / 2, health: 3 * damage);
        var enemy = field.Send(id, x);

        Assert.True(field.RunUntil(() => !wall.Alive(), limit: 30), $"stands at {enemy.Position} with {wall.Blows.Count} blows");
        Assert.All(wall.Blows, blow => Assert.Contains(blow, (float[])[damage, damage * 1.5f]));
        // Reaching the centre shows that the enemy walked on past the place where the wall stood.
        Assert.True(field.RunUntil(() => MathF.Abs(enemy.Position.X) < 0.2f, limit: 20), $"stands at {enemy.Position}");
    }

    [Theory]
    [InlineData("zombie", 0.5f)]
    [InlineData("juggernaut", 0.94f)]
    [InlineData("mini_spider", 0.9f)]
    public void Damage_is_dealt_at_the_strike_frame_of_the_clip(string id, float strikeFrame)
    {
        using var field = new Battlefield();
        var prey = field.Put(CollisionLayers.Unit, 1);
        field.Send(id, 0);
        // For the zombie this stops at 0.45 seconds, just before the strike. The next run ends at
        // 0.65, after the first strike but before a second.
        field.Run(strikeFrame - 0.05f);
        Assert.Empty(prey.Blows);
        field.Run(0.2f);
        Assert.Single(prey.Blows);
    }

    [Theory]
    [InlineData("zombie", 1.2f)]
    [InlineData("juggernaut", 1.2f)]
    [InlineData("vampire", 1.2f)]
    [InlineData("zombie_spider", 6)]
    public void Enemies_turn_to_their_targets(string id, float away)
    {
        using var field = new Battlefield();
        var enemy = field.Send(id, 20);
        foreach (var side in (int[])[-1, 1])
        {
            // Placed relative to where the enemy is now, since it may have moved during the first
            // round.
            var prey = field.Put(CollisionLayers.Unit, enemy.Position.X + side * away);
            field.Run(3);
            Assert.NotEmpty(prey.Blows);
            Assert.Equal(side, enemy.Transform.LocalScale.X);
            // Removed so that the second round offers a target on the other side only.
            prey.Object.Destroy();
        }
    }

    [Theory]
    [InlineData("zombie")]
    [InlineData("zombie_spider")]
    [InlineData("juggernaut")]
    [InlineData("mini_spider")]
    [InlineData("spider_mother")]
    public void Dead_enemies_stop_fighting_and_are_reused_with_full_health(string id)
    {
        using var field = new Battlefield();
        var finished = 0;
        field.Pool.onEnemiesFinished += () => finished++;
        var wall = field.Put(CollisionLayers.Structure, 0);
        var enemy = field.Send(id, 2.5f);
        Assert.True(field.RunUntil(() => wall.Blows.Count > 0, limit: 5));

        Assert.True(enemy.ReceiveDamage(100000, DamageType.Default));
        // The collider must be gone at once, before the clock runs again.
        Assert.False(enemy.Get<Collider>()!.IsPresent);
        var (blows, place) = (wall.Blows.Count, enemy.Position);
        field.Run(0.9f);
        // The body stays in place and deals no more blows, even if it died in the middle of a
        // strike.
        Assert.Equal((blows, place), (wall.Blows.Count, enemy.Position));
        field.Run(2);
        // By now 2.9 seconds have passed since the death: the body is switched off and the pool
        // has reported the end of its enemies once.
        Assert.Equal((false, 1), (enemy.Object.Active, finished));

        Assert.Same(enemy, field.Send(id, 2.5f));
        Assert.Equal(Battlefield.Numbers(id).max_hp, enemy.Health);
        Assert.True(enemy.Get<Collider>()!.IsPresent);
        // The wall's list still holds the blows of the first life, so this asks for at least two
        // new ones.
        Assert.True(field.RunUntil(() => wall.Blows.Count > blows + 1, limit: 5));
    }

    [Fact]
    public void All_enemies_of_the_last_night_reach_an_undefended_town()
    {
        using var field = new Battlefield();
        field.Pool.InitializeObjectPool(Battlefield.Day("d10"));
        var enemies = new List<Enemy>();
        // Enemies of one kind start one unit apart, from 60 outwards. A direction other than
        // "left" counts as right.
        foreach (var wave in Battlefield.Day("d10").waves.Values)
            foreach (var (id, count) in wave.getEnemy())
                for (var i = 0; i < count; i++)
                    enemies.Add(field.Send(id, wave.direction == "left" ? -60 - i : 60 + i));

        // All must be near the centre in the same frame. Bats keep flying above the town, so they
        // get the wider limit of 25.
        Assert.True(field.RunUntil(() => enemies.TrueForAll(enemy => MathF.Abs(enemy.Position.X) < (enemy is BatObject ? 25 : 3.1f)), limit: 90),
            string.Join(' ', enemies.Select(enemy => (int)enemy.Position.X)));
    }

    [Fact]
    public void The_night_only_waits_for_enemies_from_the_pool()
    {
        using var field = new Battlefield();
        var finished = 0;
        field.Pool.onEnemiesFinished += () => finished++;
        var sent = field.Send("zombie", 40);
        // Created straight from the template and not by the pool, so its death must not be
        // reported, and it is destroyed instead of being kept for reuse.
        var risen = field.World.Scenes.Active.Create(Templates.Zombie, new Vector3(30, -4, 0)).Require<Enemy>();
        Assert.Null(field.Pool.GetPooledObject("unknown"));

        risen.ReceiveDamage(100000, DamageType.Default);
        field.Run(3);
        Assert.Equal((true, 0), (risen.IsDestroyed, finished));
        sent.ReceiveDamage(100000, DamageType.Default);
        field.Run(3);
        Assert.Equal(1, finished);
    }

    [Fact]
    public void Fire_hurts_for_a_limited_time_and_ends_with_the_enemys_death()
    {
        using var field = new Battlefield();
        var zombie = field.Send("zombie", 40);
        var whole = zombie.Health;
        // Expected loss per tick: 3, scaled by the modifier for natural damage against light
        // armor.
        var tick = 3 * DamageModifierController.GetModifier(DamageType.Natural, ArmorType.Light);
        // The second ignition comes one second after the first. It must prolong the fire and not
        // add another: there is one Burn, 4 ticks are due after two seconds, and the total ends at
        // 10.
        for (var i = 0; i < 2; i++)
        {
            zombie.Burn(Templates.Burn);
            field.Run(1);
        }
        Assert.True(zombie.IsBurning);
        Assert.Single(zombie.Object.GetAllBelow<Burn>());
        Assert.Equal(whole - 4 * tick, zombie.Health, 0.01);
        field.Run(4);
        Assert.False(zombie.IsBurning);
        Assert.Equal(whole - 10 * tick, zombie.Health, 0.01);

        // Dies while burning. The reused zombie must come back without the fire and lose no health
        // in the next second.
        zombie.Burn(Templates.Burn);
        zombie.ReceiveDamage(100000, DamageType.Default);
        field.Run(3);
        Assert.Same(zombie, field.Send("zombie", 40));
        Assert.Equal((false, 0), (zombie.IsBurning, zombie.Object.GetAllBelow<Burn>().Count));
        field.Run(1);
        Assert.Equal(whole, zombie.Health);
    }

    /// <summary>Enemies from graves and from some waves look for targets instead of walking to the town hall.</summary>
    [Theory]
    [InlineData(-35, false, false, "hero")]
    [InlineData(-35, true, false, "pig")]
    [InlineData(-35, false, true, "hero")]
    [InlineData(10, false, true, "wall")]
    public void An_enemy_with_a_guide_chooses_its_target(float heroX, bool pigIsNear, bool wallIsNear, string victim)
    {
        using var field = new Battlefield(heroX);
        var fought = new HashSet<string>();
        field.Hero.onReceiveDamage.AddListener(() => fought.Add("hero"));
        if (pigIsNear) field.Put(CollisionLayers.Unit, -31).onReceiveDamage.AddListener(() => fought.Add("pig"));
        if (wallIsNear) field.Put(CollisionLayers.Structure, -22).onReceiveDamage.AddListener(() => fought.Add("wall"));
        // The zombie starts at -28, so the hero at -35 is 7 away, the pig 3 and the wall 6. The
        // wall lies towards the town, and it is the victim only when the hero is far off at 10.
        field.Send("zombie", -28).Require<EnemyAIBehaviourModifier>().Enabled = true;

        field.Run(7);
        // The set gathers everyone who was hurt, so equality also proves that nobody else was hit
        // in these seven seconds.
        Assert.Equal([victim], fought);
    }

    [Fact]
    public void An_enemy_thrown_through_the_air_continues_to_its_target_after_landing()
    {
        using var field = Village.InPeace();
        var enemy = field.Send("zombie", 60, health: 1e6f);
        var guide = enemy.Require<EnemyAIBehaviourModifier>();
        guide.Enabled = true;
        field.Run(0.2f);
        enemy.Require<Leap>().StartLeap(new(5, 40, 0));
        field.Run(0.1f);
        // Both the movement and the guide must be off during the flight, or they would steer the
        // enemy while it is in the air.
        Assert.False(enemy.Movement.Enabled || guide.Enabled);
        // The return of the movement marks the landing. The guide gets another 0.1 seconds to
        // follow.
        Assert.True(field.RunUntil(() => enemy.Movement.Enabled, limit: 5));
        field.Run(0.1f);
        Assert.True(guide.Enabled);
    }
}
