/*
 * Checks the hero alone on a battlefield: his fighting, stamina, health, death, torch, grenades,
 * saving, menu and camera. A case builds its own field, puts targets or enemies at known
 * distances, steps time and reads counters or recorded blows. Short key holds serve only to turn
 * him, since he strikes and throws towards the side he faces. Many waits sit just before or just
 * after a moment in time, so changed durations in the game show up here first.
 */
namespace Fenholt.Tests;

public class HeroTests
{
    /// <summary>The enemy's body reaches half a metre towards the hero.</summary>
    [Theory]
    [InlineData(2.5f, 4, true)]
    [InlineData(2.5f, 4.5f, false)]
    [InlineData(4, 6, true)]
    public void Swings_only_at_enemies_in_reach(float range, float distance, bool reaches)
    {
        // With half a metre of body the gaps to the hero are 3.5, 4 and 5.5 metres. A range of 2.5
        // thus covers 3.5 but not 4, and a range of 4 covers 5.5.
        using var field = new Battlefield(heroX: 0);
        var (weapon, swings) = (field.Hero.attack, 0);
        weapon.SetAttackRange(range);
        weapon.onStartAttack.AddListener(() => swings++);
        var enemy = field.Put(distance);
        field.Run(3);
        // Swinging and hitting must agree with each other, and a position of still 0 shows that he
        // does not step towards an enemy out of reach.
        Assert.Equal((reaches, reaches, 0), (swings > 0, enemy.Blows.Count > 0, field.Hero.Position.X));
    }

    [Fact]
    public void Warns_of_enemies_behind_him_and_strikes_them_once_he_has_turned()
    {
        using var field = new Battlefield(heroX: 0);
        var warnings = 0;
        field.Hero.onHitFromBehind.AddListener(() => warnings++);
        // Its body stands on both sides of him.
        var enemy = field.Put(0.2f);
        field.Hero.ReceiveDamage(1, DamageType.Default);
        Assert.Equal(0, warnings);

        enemy.Position = enemy.Position with { X = -2 };
        // This second lets a swing begun at the old place end, and the list is cleared after it,
        // so that the blows counted later belong to the enemy behind him.
        field.Run(1);
        enemy.Blows.Clear();
        // Three hits spread over 2.7 seconds give a single warning, so it is not repeated for each
        // hit.
        for (var hit = 0; hit < 3; hit++)
        {
            field.Hero.ReceiveDamage(1, DamageType.Default);
            field.Run(0.9f);
        }
        Assert.Equal(1, warnings);
        Assert.Empty(enemy.Blows);

        // Just long enough to turn him to the left. He now faces the enemy and strikes without any
        // further order.
        field.Hold(Key.A, 0.05f);
        field.Run(2);
        Assert.NotEmpty(enemy.Blows);
    }

    [Fact]
    public void Sprints_until_he_is_exhausted_and_then_runs_on()
    {
        using var field = new Battlefield(heroX: 0);
        var (legs, strength) = (field.Hero.movement, field.Part<CircleProgress>());
        field.World.Input.Press(Key.D);
        field.Run(1);
        // Plain running is 7, and sprinting is one and a half times that, 10.5.
        Assert.Equal(7, legs.speed, 3);

        field.World.Input.Press(Key.LeftShift);
        field.Run(1);
        Assert.Equal(10.5f, legs.speed, 3);
        Assert.True(field.RunUntil(() => !legs.IsSprinting, limit: 6));
        Assert.InRange(strength.FillAmount, 0, 0.01f);
        // Both keys are still down, yet he only runs. Strength is back to a quarter after two
        // seconds; at that rate the other three quarters need six more, which fits into the ten
        // seconds below.
        field.Run(2);
        Assert.Equal(7, legs.speed, 3);
        Assert.Equal(0.25f, strength.FillAmount, 2);

        field.World.Input.ReleaseAll();
        field.Run(0.3f);
        var x = field.Hero.Position.X;
        Assert.Equal("Winded", field.Hero.animator.StateOf().Name);
        field.Run(10);
        // He must not slide while he rests, and his strength must end exactly at its full value
        // and not above it.
        Assert.Equal((x, 1, strength.SecondsUntilEmpty), (field.Hero.Position.X, strength.FillAmount, strength.CurrentProgressTime));
        Assert.NotEqual("Winded", field.Hero.animator.StateOf().Name);
    }

    [Theory]
    [InlineData(Key.D, 2)]
    [InlineData(Key.A, -2)]
    public void Hits_only_enemies_in_front_of_him_in_the_strike_frame_of_his_clip(Key turn, float ahead)
    {
        using var field = new Battlefield(heroX: 0);
        field.Hold(turn, 0.05f);
        field.Run(1.5f);
        var x = field.Hero.Position.X;
        // The second target stands on the other side, half as far again: with 2 ahead it is 3
        // behind him.
        var (enemy, behind) = (field.Put(x + ahead), field.Put(x - 1.5f * ahead));

        // After 0.35 seconds a swing may be under way but must not have hurt anyone, because the
        // blow falls at a later frame of the clip.
        field.Run(0.35f);
        Assert.Empty(enemy.Blows);
        field.Run(4);
        Assert.Equal(5, enemy.Blows.Count);
        // A blow has one of two strengths, 19 or one and a half times that, 28.5.
        Assert.All(enemy.Blows, blow => Assert.Contains(blow, (float[])[19, 28.5f]));
        Assert.Empty(behind.Blows);
    }

    [Theory]
    [InlineData(IDamageable.DamageType.Holy, IDamageable.ArmorType.Shadow)]
    [InlineData(IDamageable.DamageType.Crushing, IDamageable.ArmorType.Heavy)]
    public void Damage_depends_on_his_weapon_and_the_armor_of_the_enemy(IDamageable.DamageType weapon, IDamageable.ArmorType armor)
    {
        using var field = new Battlefield(heroX: 0);
        field.Hero.stats.damage_type = weapon;
        var enemy = field.Put(1);
        enemy.armorType = armor;
        Assert.True(field.RunUntil(() => enemy.Blows.Count > 0, limit: 3));
        // Blows records the damage as dealt, before armor, while Health loses the modified amount.
        // Stepping stopped at the first blow, so the loss from 1000 comes from that one alone.
        Assert.Equal(enemy.Blows[0] * DamageModifierController.GetModifier(weapon, armor), 1000 - enemy.Health, 0.01f);
    }

    [Theory]
    [InlineData(12, true)]
    [InlineData(20, false)]
    public void Every_swing_hits_the_enemy_in_front_of_him(int hour, bool besideGrave)
    {
        // Twelve fights share one field, so a swing or target left over from one round would
        // disturb the next. Without a grave the bounds are 4 and 4, which means exactly four hits
        // in three seconds.
        using var field = new Battlefield(heroX: 0);
        field.GoToHour(hour);
        if (besideGrave) field.Put(CollisionLayers.Prop, 0.5f);
        for (var fight = 0; fight < 12; fight++)
        {
            var enemy = field.Put(1);
            field.Run(3);
            // An enemy that comes during a swing at the grave is hit by the next one.
            Assert.InRange(enemy.Blows.Count, besideGrave ? 3 : 4, 4);
            enemy.Object.Destroy();
            field.Run(1);
        }
    }

    [Theory]
    [InlineData("switched off")]
    [InlineData("without a body")]
    [InlineData("destroyed")]
    [InlineData("carried away")]
    [InlineData("dead where it stands")]
    public void Stops_swinging_when_the_enemy_is_gone(string how)
    {
        using var field = new Battlefield(heroX: 0);
        var enemy = field.Put(2);
        var swings = 0;
        field.Part<PlayerMeleeAttack>().onStartAttack.AddListener(() => swings++);
        field.Run(2);
        // Proves that he was fighting before the enemy is taken away; otherwise no swings
        // afterwards would mean nothing.
        Assert.InRange(swings, 1, 3);
        switch (how)
        {
            case "switched off": enemy.Object.SetActive(false); break;
            case "without a body": enemy.Get<Collider>()!.Enabled = false; break;
            case "destroyed": enemy.Object.Destroy(); break;
            case "carried away": enemy.Position += new System.Numerics.Vector3(50, 0, 0); break;
            // This is the row for the enemy dead where it stands: object, collider and position
            // stay, and health alone tells that it is gone.
            default: enemy.Health = 0; break;
        }
        // Reset right after the change, so even a single swing begun from here on fails the case.
        swings = 0;
        field.Run(3);
        Assert.Equal(0, swings);

        // A fresh target shows that he has dropped the old one and not stopped fighting
        // altogether.
        var next = field.Put(2.5f);
        field.Run(2);
        Assert.NotEmpty(next.Blows);
    }

    [Fact]
    public void Regains_health_each_second_up_to_the_maximum()
    {
        using var field = new Battlefield(heroX: 0);
        var (hero, most) = (field.Hero, field.Hero.stats.maxhealth);
        hero.ReceiveDamage(10, DamageType.Default);
        var hurt = hero.Health;
        // Three whole seconds give three portions of regen. The extra tenth keeps the third one
        // clear of frame rounding and is too short for a fourth.
        field.Run(3.1f);
        Assert.Equal(hurt + 3 * hero.stats.regen, hero.Health, 3);
        field.Run(12);
        Assert.Equal(most, hero.Health);
    }

    [Theory]
    [InlineData(70, 50)]
    [InlineData(5, 5)]
    public void Pigs_do_not_die_when_they_leave_his_aura(float health, float left)
    {
        using var field = new Battlefield(heroX: 0);
        var pig = Pig.Put(field, 2);
        field.Hero.EnableBuffAura();
        // In the aura the pig stands at 70. Leaving works as a cap at 50 and not as a subtraction
        // of 20: 70 becomes 50, but 5 stays 5, where subtracting would give -15 and kill it.
        field.Run(1);
        Assert.Equal(70, pig.Health);
        pig.Health = health;
        field.Hero.movement.Position = new(100, -4, 0);
        field.Run(1);
        Assert.Equal(left, pig.Health);
    }

    [Fact]
    public void Can_be_revived_once()
    {
        using var field = new Battlefield(heroX: 0);
        var (hero, losses) = (field.Hero, new Losses());
        field.Bus.Register(losses);
        var set = Record(field);

        // Two hits in one step are one death.
        Assert.False(hero.ReceiveDamage(10000, DamageType.Default));
        Assert.False(hero.ReceiveDamage(10000, DamageType.Default));
        Assert.Equal((1, hero.MaxHealth), (losses.Count, hero.Health));

        hero.RecoverHalfHp();
        set.revived_by_add = true;
        // For five seconds after the revival he cannot be killed: at 4.9 a deadly hit returns
        // false and health has moved only by regeneration, at most 10 above half. At 5.1 the same
        // hit is final, with health at -1.
        field.Run(4.9f);
        Assert.False(hero.ReceiveDamage(10000, DamageType.Default));
        Assert.InRange(hero.Health, hero.MaxHealth / 2, hero.MaxHealth / 2 + 10);
        field.Run(0.2f);
        Assert.True(hero.ReceiveDamage(10000, DamageType.Default));
        Assert.True(hero.ReceiveDamage(10000, DamageType.Default));
        Assert.Equal((2, -1), (losses.Count, hero.Health));
        Assert.False(hero.Get<Collider>()!.IsPresent);

        // The pause follows two seconds after the final death: time still runs at 1.9 and is held
        // at 2.1. The hold is tied to the hero, so destroying him must release it.
        field.Run(1.9f);
        Assert.Equal(1, field.World.Time.Scale);
        field.Run(0.2f);
        Assert.True(field.World.Time.IsPaused);
        hero.Object.Destroy();
        Assert.False(field.World.Time.IsPaused);
    }

    [Fact]
    public void Loses_his_cap_and_his_weapon_although_his_death_pauses_the_game()
    {
        using var field = new Battlefield(heroX: 0);
        var gear = field.Hero.explodingParts;
        field.Hero.ReceiveDamage(10000, DamageType.Default);
        // The pause begins before the heights are read, so whatever the pieces rise afterwards
        // happens in stopped game time.
        field.World.Time.Hold(this);
        var before = Array.ConvertAll(gear, static part => part.Position.Y);
        field.Run(0.3f);
        Assert.Equal((2, true), (gear.Length, gear.Zip(before).All(static part => part.First.Position.Y > part.Second + 0.5f)));
        field.Run(4);
        // The ground is at -4, and the range leaves room for pieces that lie at different angles.
        Assert.All(gear, static part => Assert.InRange(part.Position.Y, -4.5f, -3.3f));
        field.Hero.RecoverHalfHp();
        Assert.All(gear, static part => Assert.False(part.Object.Active));
    }

    [Theory]
    [InlineData(12, false)]
    [InlineData(19, true)]
    public void Lights_his_torch_in_the_green_fog_at_any_hour(int hour, bool burnsOutside)
    {
        using var field = new Village(static village => village.Try.day_num = 3);
        field.GoToHour(hour);
        var torch = field.Hero.Object.GetBelow<Torch>()!;
        field.GoTo(WildsValues.GreenFog);
        // At 19 the flame may already burn, and this returns at once; at 12 the fog has to light
        // it within a second.
        Assert.True(field.RunUntil(() => torch.flame.Active, limit: 1));
        field.GoTo(0);
        // Outside, the fog no longer forces the torch on, and the hour decides again: out at 12,
        // in his hand at 19.
        Assert.Equal((false, burnsOutside), (torch.staticTorch, torch.animController.HoldingTorch));
    }

    [Fact]
    public void Is_saved_with_his_position_and_health_but_never_dead()
    {
        using var field = new Battlefield(heroX: 0);
        var record = field.Data.progress.getHero("warrior")!;
        field.Hold(Key.D, 1);
        field.Run(1);
        field.Hero.Health = 120.5f;
        field.Bus.PostEvent(new SaveStateEvent());
        Assert.Equal((120.5f, field.Hero.Position.X), (record.hp, record.posX));
        // A dead hero must not be written as such, or the saved game would start with him dead.
        // The record gets his full health in place of -1.
        field.Hero.Health = -1;
        field.Bus.PostEvent(new SaveStateEvent());
        Assert.Equal(field.Hero.MaxHealth, record.hp);
    }

    [Theory]
    [InlineData(Key.D, 1)]
    [InlineData(Key.A, -1)]
    public void Throws_grenades_ahead_as_long_as_he_has_some(Key turn, int side)
    {
        using var field = new Battlefield(heroX: 0);
        field.Hold(turn, 0.05f);
        field.Run(0.5f);
        var (ahead, behind) = (field.Send("juggernaut", 10 * side), field.Send("juggernaut", -10 * side));
        // Standing still, they keep their distance of 10 on either side, so damage depends on the
        // direction of the throw alone.
        ahead.Movement.Enabled = behind.Movement.Enabled = false;
        var whole = behind.Health;
        var grenades = field.Data.progress.inventory.FindItemData("grenade")!;
        grenades.count = 2;
        // Three throws are asked for with two grenades. The third must neither push the count
        // below 0 nor leave a grenade in the scene.
        for (var i = 0; i < 3; i++)
        {
            field.World.Input.Tap(Key.G);
            field.Run(1);
        }
        field.Run(4);
        Assert.Equal(0, grenades.count);
        // The upper bound proves a hit, and the lower one that the enemy survived it, so its
        // health can still be read.
        Assert.InRange(ahead.Health, 1, whole - 1);
        Assert.Equal(whole, behind.Health);
        Assert.Null(field.World.Scenes.Active.Find<Grenade>(includeInactive: true));
    }

    [Fact]
    public void Carries_his_torch_from_dusk_to_morning_unless_a_place_decides_otherwise()
    {
        using var field = new Battlefield(heroX: 0);
        var torch = field.Part<Torch>();
        // Twelve o'clock comes twice, first to see the torch unlit and then to see it go out again
        // after the night.
        foreach (var (hour, burns) in ((int, bool)[])[(12, false), (16, true), (20, true), (12, false)])
        {
            field.GoToHour(hour);
            Assert.Equal((burns, burns, burns), (torch.torchLight.Enabled, torch.flame.ActiveInHierarchy, torch.fireParticles.IsEmitting));
        }
        // The same change from 20 to 12 put the torch out in the loop above. After this call it
        // must keep burning.
        torch.EnableTorchPermanent();
        field.GoToHour(20);
        field.GoToHour(12);
        Assert.True(torch.torchLight.Enabled);
    }

    [Fact]
    public void The_menu_key_opens_the_menu_once_and_closes_it_once()
    {
        using var field = new Battlefield(heroX: 0);
        var diary = new List<string>();
        InputEvents.OnMenuOpen += () => diary.Add("open");
        InputEvents.OnMenuClose += () => diary.Add("close");
        InputEvents.OnUse += () => diary.Add("use");
        field.Run(0.1f);
        // The key is down for many frames and must still count as one press. While the menu is
        // open, F leaves no entry and D does not move him; after it closes, F works again.
        field.Hold(Key.Escape, 0.3f);
        Assert.Equal(["open"], diary);
        field.Hold(Key.F, 0.1f);
        field.Hold(Key.D, 0.5f);
        Assert.Equal(0, field.Hero.Position.X);
        field.Hold(Key.Escape, 0.3f);
        field.Hold(Key.F, 0.1f);
        Assert.Equal(["open", "close", "use"], diary);
    }

    [Fact]
    public void The_camera_looks_ahead_of_him()
    {
        using var field = new Battlefield(heroX: 0);
        var eye = field.World.Scenes.Active.Find<Camera>()!;
        field.Run(3);
        Assert.Equal(3, eye.Position.X - field.Hero.Position.X, 1);
        field.Hold(Key.A, 0.05f);
        // Half a second after the turn the camera is about halfway on its glide from 3 metres on
        // his right to 3 on his left, so it passes close to him and does not jump.
        field.Run(0.5f);
        Assert.InRange(eye.Position.X - field.Hero.Position.X, -0.6f, 0.6f);
        field.Run(3);
        Assert.Equal(-3, eye.Position.X - field.Hero.Position.X, 1);
    }

    [Fact]
    public void Walking_and_standing_allocate_nothing()
    {
        using var field = new Battlefield(heroX: 0);
        field.GoToHour(20);
        field.World.Input.Press(Key.D);
        // Five seconds of walking stay outside the measurement, so that allocations made once at
        // the start do not count. The release of the key is inside it, which covers the change
        // from walking to standing as well.
        field.Run(5);
        Assert.Equal(0, Garbage.Of(() =>
        {
            field.Run(5);
            field.World.Input.ReleaseAll();
            field.Run(5);
        }));
    }

    /// <summary>
    /// The running attempt of the first set, where the test notes that the revival has been used.
    /// </summary>
    static SetTryProgressData Record(Battlefield field) => field.Data.tryGetSetData("map-1", "set-1")!.progress.curren_set_try!;

    sealed class Losses : IHears<LooseLevelRulePassedEvent>
    {
        public int Count { get; private set; }

        public void OnEvent(LooseLevelRulePassedEvent loss) => Count++;
    }
}
