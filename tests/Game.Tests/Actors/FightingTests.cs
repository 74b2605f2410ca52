/*
 * Checks ranged, melee, area and burning damage, and the pushes that go with some blows, by
 * staging small fights and letting them run for a fixed time. Battlefield supplies the world and
 * the targets, whose Blows lists and Health show who was hurt. Weapons are assembled by hand in
 * each test or come with a unit from field.Send, and they must be in the active scene before they
 * act. Cases with a side or facing of -1 mirror the set-up, so that errors in sign show up.
 */
namespace Fenholt.Tests;

public class FightingTests
{
    /// <summary>
    /// Returns an archer's bow that is not yet in a scene: the caller has to add bow.Object before
    /// shooting. The hand is a child, so its height counts from the archer's position at -4, and a
    /// height of 1.5 puts the starting point of the arrow at -2.5.
    /// </summary>
    static RangedAttack Bow(Template arrow, float x, float height)
    {
        var hand = new SceneObject("Hand") { Position = new(0, height, 0) };
        var bow = new RangedAttack
        {
            projectile = arrow, initialPoint = hand.Transform, shootForce = 22, Damage = 5, targetOffset = new(0, 1.5f),
            angleType = AngleType.Low,
        };
        _ = new SceneObject("Archer") { Position = new(x, -4, 0), Layer = CollisionLayers.Unit, Components = { bow }, Children = { hand } };
        return bow;
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void An_arrow_flies_through_friends_and_hurts_the_first_foe_on_either_side(int side)
    {
        using var field = new Battlefield();
        // Both friends stand between the bow and the foe, and the fourth target is 1.5 units
        // behind the foe. An arrow that stopped too early or went on too far would change one of
        // the four counts.
        var (near, far) = (field.Put(CollisionLayers.Unit, 3 * side), field.Put(CollisionLayers.Unit, 5 * side));
        var (foe, behind) = (field.Put(CollisionLayers.Enemy, 9 * side), field.Put(CollisionLayers.Enemy, 10.5f * side));
        var bow = Bow(Templates.Arrow, 0, 1.5f);
        field.World.Scenes.Active.Add(bow.Object);

        bow.SetTarget(foe.Transform);
        bow.TryShoot();
        field.Run(2);
        Assert.Equal("0 0 1 0", $"{near.Blows.Count} {far.Blows.Count} {foe.Blows.Count} {behind.Blows.Count}");
    }

    [Fact]
    public void A_missed_arrow_sticks_in_the_ground_and_is_cleared_away()
    {
        using var field = new Battlefield();
        var bow = Bow(Templates.FireArrow, 0, 1.5f);
        field.World.Scenes.Active.Add(bow.Object);
        bow.Shoot(new Vector3(8, -5.5f, 0));
        // The arrow is fetched right after the shot, because the last line expects the scene to
        // hold none.
        var arrow = field.World.Scenes.Active.Find<Projectile>()!;
        field.Run(1.5f);

        Assert.InRange(arrow.Position.X, 7, 9);
        Assert.InRange(arrow.Position.Y, -4.6f, -3.9f);
        // Of the two looks, the one for the flight must have given way to the other by now.
        Assert.Equal([false, true], arrow.looks.Select(look => look.Active));
        var place = arrow.Position;
        // A second without any change of place shows that the arrow is stuck and not merely slow.
        field.Run(1);
        Assert.Equal(place, arrow.Position);
        field.Run(5);
        Assert.Null(field.World.Scenes.Active.Find<Projectile>());
    }

    /// <summary>The size of the weapon's box is its reach to each side.</summary>
    [Theory]
    [InlineData(1, 2.3f, 1)]
    [InlineData(-1, -2.3f, 1)]
    [InlineData(1, 2.6f, 0)]
    public void An_attack_reaches_as_far_as_its_range(int facing, float targetX, int blows)
    {
        using var field = new Battlefield();
        var target = field.Put(CollisionLayers.Enemy, targetX);
        // This enemy stands within reach in each case but has a lower priority. It takes the blow
        // only when the real target is too far away, hence the expected 1 - blows.
        var unimportant = field.Put(CollisionLayers.Enemy, 0, priority: -1);
        // The box starts disabled, so the cast has to work from its measurements alone.
        var box = new BoxCollider { Size = new(1, 1, 1), Enabled = false };
        var attack = new MeleeAttack { attackBox = box, targetLayers = [CollisionLayers.Enemy], Damage = 1 };
        field.World.Scenes.Active.Add(new SceneObject { Position = new(0, -4, 0), Scale = new(facing, 1, 1), Components = { box, attack } });
        // With a reach of 2, a target at 2.3 is hit and one at 2.6 is missed, which works only
        // while half the width of a target lies between 0.3 and 0.6.
        attack.SetAttackRange(2);

        attack.AttackWithBoxCast();
        Assert.Equal((blows, 1 - blows), (target.Blows.Count, unimportant.Blows.Count));
    }

    [Fact]
    public void An_explosion_damages_enemies_and_throws_them_away_from_its_centre()
    {
        using var field = new Battlefield();
        // The box of the blast is 6 wide around 30 and covers 27 to 33, so the pig in the middle
        // is inside too. Only its layer can keep it from harm.
        var (left, right, pig) = (field.Send("zombie", 28), field.Send("zombie", 32), field.Put(CollisionLayers.Unit, 30));
        var whole = (int)left.Health;
        var blast = new AreaDamage { damage = 10, knockbackForce = 3, upwardForce = 4 };
        field.World.Scenes.Active.Add(new SceneObject
        {
            Position = new(30, -4, 0),
            Layer = CollisionLayers.AllyHit,
            Components = { new BoxCollider { IsTrigger = true, Size = new(6, 4, 1), Enabled = false }, blast },
        });
        blast.ActivateArea();
        field.Run(0.1f);
        // Checked after a tenth of a second, while both are still in the air: each must have moved
        // outwards by more than 0.2 and upwards from -4.
        Assert.True(left.Position is { X: < 27.8f, Y: > -4 } && right.Position is { X: > 32.2f, Y: > -4 }, $"{left.Position} {right.Position}");
        Assert.Equal((whole - 10, whole - 10, 0), ((int)left.Health, (int)right.Health, pig.Blows.Count));
        field.Run(1);
        // After landing, the enemies must stand at their old height and be able to walk again, and
        // the blast must have switched its object off.
        Assert.Equal((-4, true, false), (left.Position.Y, left.Movement.Enabled, blast.Object.Active));
    }

    [Fact]
    public void A_fire_arrow_burns_a_prop_down()
    {
        using var field = new Battlefield();
        // The same health and fire objects serve as components and as references of the other
        // components, so the flames, the damage and the destruction concern one grave.
        var health = new DamageableObject { startHealth = 18 };
        var fire = new ParticleSystem { PlaysAtOnce = false };
        var deaths = 0;
        health.Dead.AddListener(_ => deaths++);
        field.World.Scenes.Active.Add(new SceneObject("Grave")
        {
            Position = new(8, -4, 0),
            Layer = CollisionLayers.Prop,
            Components =
            {
                new BoxCollider { Size = new(2, 2, 1) },
                health,
                fire,
                new BurnableDamageSource { FireParticles = fire },
                new DamageSourcesApplier { damageableObject = health },
            },
        });
        var bow = Bow(Templates.FireArrow, 0, 1.5f);
        field.World.Scenes.Active.Add(bow.Object);
        bow.Shoot(new Vector3(8, -4.5f, 0));

        field.Run(2);
        // Between 9 and 15 of the 18 points are gone. That is more than the arrow's Damage of 5,
        // so the fire must go on hurting after the hit.
        Assert.InRange(health.Health, 3, 9);
        field.Run(2);
        // The listener counts deaths, so that burning on after the end would show as a second one.
        Assert.Equal((1, true), (deaths, health.IsDestroyed));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Each_blow_of_the_axe_pushes_back_the_first_unit_it_hits(int side)
    {
        using var field = new Battlefield();
        var pushes = new List<float>();
        // Both units stand within 0.2 of each other, so one swing could reach both. Their huge
        // health keeps them standing for the second swing, and both write into the same list.
        foreach (var x in (float[])[2, 2.2f]) field.Put(CollisionLayers.Unit, side * x, health: 1e6f).Object.Add(new Pushed { pushes = pushes });
        var juggernaut = field.Send("juggernaut", -side);
        var blows = 0;
        // The box is disabled at the end of a swing, which makes this event a count of finished
        // swings.
        juggernaut.Object.GetBelow<MeleeAttack>()!.OnBoxDisabled += () => blows++;
        Assert.True(field.RunUntil(() => blows == 2, limit: 12));
        // Two swings must give exactly two pushes, both away from the juggernaut, which comes from
        // the opposite side.
        Assert.Equal([side, side], pushes.Select(MathF.Sign));
    }

    sealed class Pushed : Component, IKnockable
    {
        /// <summary>
        /// Shared by the pushed units, so its length is the number of pushes altogether.
        /// </summary>
        public required List<float> pushes;

        public void KnockBack(float force, Vector3 direction) => pushes.Add(force * direction.X);
    }

    [Theory]
    [InlineData("zombie", 1, true)]
    [InlineData("zombie", -1, true)]
    [InlineData("juggernaut", 1, false)]
    public void Each_swing_pushes_only_the_first_enemy_it_hits(string id, int facing, bool moves)
    {
        using var field = new Battlefield();
        // The box reaches from 0 to 4 in front of the object, and the newcomers appear in its
        // middle at 2.
        var (attack, box) = (new MeleeAttack(), new BoxCollider { IsTrigger = true, Size = new(4, 3, 1), Center = new(2, 1, 0) });
        field.World.Scenes.Active.Add(new SceneObject
        {
            Position = new(0, -4, 0),
            Scale = new(facing, 1, 1),
            Layer = CollisionLayers.AllyHit,
            Components = { attack, box, new KnockBack { knockForce = 10 } },
        });

        Assert.Equal(moves, IsPushed());
        // The swing has already pushed someone, so a second newcomer in the same box is left
        // alone.
        Assert.False(IsPushed());
        // Raised by hand in place of the end of a swing, after which the next enemy can be pushed
        // again.
        attack.OnBoxDisabled!();
        Assert.Equal(moves, IsPushed());

        // One step later the push would already be limited to walking speed.
        bool IsPushed()
        {
            // Multiplying by facing makes a push away from the weapon positive on both sides. A
            // juggernaut is expected to stay below the limit in all three calls.
            var newcomer = field.Send(id, 2 * facing);
            field.World.Step(GameTime.PhysicsStep);
            return newcomer.Movement.speed * facing > 5;
        }
    }
}
