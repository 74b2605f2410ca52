/*
 * Checks how the vampires of a crypt wake, fall, rise, die for good and go back to their coffins,
 * and how their prisoner is freed. The constructor breaks the door of the crypt and takes the hero
 * inside by day, so each test begins with inactive vampires. Four tests then call WakeThem, and
 * three of these go on to StrikeAll, which beats the vampires that were woken. The cutscene test
 * walks into the trigger zone itself, because WakeThem would skip what it checks.
 */
namespace Fenholt.Tests;

/// <summary>Uses the crypt at the edge of the graveyard.</summary>
public sealed class VampireDungeonTests : IDisposable
{
    readonly PlayedGame _game = new(day: 1);
    readonly Player _hero;
    readonly VampireDungeonContext _crypt;

    public VampireDungeonTests()
    {
        _game.GoToHour(10);
        _hero = _game.Scene.Find<Player>()!;
        // Immortality keeps the hero on his feet among the vampires, and without target layers his
        // own attack leaves the beating to StrikeAll.
        _hero.IsImmortal = true;
        _hero.attack.targetLayers = [];
        _crypt = _game.Scene.Find<VampireDungeonContext>()!;
        var door = _game.Scene.Find<Crypt>()!;
        door.Break();
        _game.UseAt(door.door!.Door);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Beaten_vampires_get_up_again_and_staked_ones_allow_the_hero_to_free_the_prisoner()
    {
        WakeThem();
        var (moon, lord) = (_game.Scene.Find<BloodMoonController>()!, _game.Scene.Find<DungeonInActiveState>()!._draculaAppearence._vampireObject);
        StrikeAll();
        Assert.All(_crypt.Vampires, static vampire => Assert.Equal(VampireState.Lay, vampire.VampireState));
        _game.Run(6);
        Assert.All(_crypt.Vampires, static vampire => Assert.Equal((VampireState.Live, true), (vampire.VampireState, vampire.Health > 0)));

        var prison = _game.Scene.Find<VampireDungeon_LockedUnitController>()!;
        // Living vampires still bar the way to the prisoner.
        _game.UseAt(prison);
        Assert.False(prison.UnitFreed);

        _hero.Object.GetBelow<VampireKiller>()!.SetCanKillVampires(true);
        StrikeAll();
        // A staked vampire is no longer in the Lay state, so each pass finds the next one. First
        // throws if none is lying when its turn comes.
        for (var i = 0; i < _crypt.Vampires.Length; i++) _game.UseAt(_crypt.Vampires.First(static vampire => vampire.VampireState == VampireState.Lay), 5.2f);
        Assert.All(_crypt.Vampires, static vampire => Assert.Equal(VampireState.Dead, vampire.VampireState));
        _game.Run(1);
        // Read before the lord's speech, so the last assertion can prove that the number changed
        // to 2.
        var night = moon.bloodMoonNight;
        Assert.DoesNotContain(_game.Scene.FindAll<Enemy>(), static enemy => enemy is Zombie && enemy.Health > 0);
        Assert.True(lord.Active);
        var units = _game.User.GetMapData("map-1")!.units;
        var before = units.unitsCount;
        Assert.True(_hero.movement.Enabled);
        // The first presses turn the pages of the vampire lord's speech.
        for (var i = 0; i < 5 && !prison.UnitFreed; i++) _game.UseAt(prison);
        // Single also proves that exactly one woodcutter has InDungeon set.
        var freed = _game.Scene.FindAll<WoodCutterObject>().Single(static pig => pig.InDungeon);
        Assert.Equal((true, before + 1, _hero.Position.Y, true), (prison.UnitFreed, units.unitsCount, freed.Position.Y, freed.IsActiveAndEnabled));
        _game.Run(12);
        Assert.False(lord.Active);
        // The vampire lord announces the blood moon.
        Assert.Equal((2, true), (moon.bloodMoonNight, night != 2));
    }

    [Fact]
    public void Vampires_follow_a_hero_who_has_left_their_reach()
    {
        WakeThem();
        _game.Run(6);
        _hero.movement.Position = _hero.Position with { X = _crypt.Vampires.Max(static vampire => vampire.Position.X) + 2.38f };
        _game.Run(1);
        // The vampires get one second to close in before blows count; the hero must then lose more
        // than three times their damage in six.
        _hero.IsImmortal = false;
        _game.Run(6);
        Assert.True(_hero.Health < _hero.MaxHealth - 3 * DepthsValues.VampiresDamage);
    }

    /// <summary>All vampires stand at the end of the cutscene. It must not move those that are beaten afterwards.</summary>
    [Fact]
    public void Vampires_that_are_beaten_after_the_cutscene_stay_where_they_fell()
    {
        WakeThem();
        _game.Run(1);
        StrikeAll();
        // ToArray takes the positions now. A lazy query would run after the wait and compare the
        // later positions with themselves.
        var places = _crypt.Vampires.Select(static vampire => vampire.Position).ToArray();
        _game.Run(2.8f);
        Assert.All(_crypt.Vampires, static vampire => Assert.Equal((VampireState.Lay, false), (vampire.VampireState, vampire.Movement.Enabled)));
        Assert.Equal(places, _crypt.Vampires.Select(static vampire => vampire.Position));
    }

    [Fact]
    public void Vampires_return_to_their_coffins_when_the_hero_leaves_and_can_be_woken_again()
    {
        WakeThem();
        StrikeAll();
        // One vampire is dead and the others only beaten, so the return and the second waking
        // cover both states.
        _crypt.Vampires[0].SetVampireState(VampireState.Dead);
        _game.UseAt(_game.Scene.Find<Crypt>()!.door!.Door.leadRoom!.Door);
        _game.Run(16);
        Assert.False(_hero.InDungeon || _crypt.PlayerInside);
        Assert.All(_crypt.VampiresGO, static vampire => Assert.False(vampire.Active));
        Assert.True(_crypt.TriggerZone.ZoneActive);

        _game.UseAt(_game.Scene.Find<Crypt>()!.door!.Door);
        WakeThem();
        Assert.All(_crypt.Vampires, static vampire => Assert.Equal(VampireState.Live, vampire.VampireState));
        _game.Run(3);
        Assert.All(_crypt.Vampires, vampire => Assert.True(vampire.Health > 0 && MathF.Abs(vampire.Position.X - _hero.Position.X) < 9));
    }

    [Fact]
    public void A_cutscene_shows_the_vampires_at_the_first_visit()
    {
        var (light, brain) = (_crypt.TriggerZone.pentagramController, _game.Scene.Find<CameraBrain>()!);
        _hero.movement.Position = _hero.Position with { X = _crypt.TriggerZone.Position.X };
        _game.Run(1);
        // Read after the cutscene has begun, so three seconds of holding A must leave X exactly
        // here.
        var stands = _hero.Position.X;
        _game.Hold(Key.A, 3);
        Assert.Equal((stands, -1, false), (_hero.Position.X, _hero.Transform.LocalScale.X, brain.Enabled));
        Assert.NotEqual(brain.Require<Camera>(), _game.World.Drawing.Camera);
        Assert.All(_crypt.VampiresGO, static vampire => Assert.False(vampire.Active));
        // The cutscene shows three figures of its own while the real vampires are still inactive.
        Assert.Equal(3, _game.Scene.Find<VampiresCutsceneBootstrap>()!._vampiresRoot.Object.GetAllBelow<Rig>().Count);
        Assert.True(light.Position.X < stands - 3);

        _game.Run(4);
        Assert.Equal((true, brain.Require<Camera>()), (brain.Enabled, _game.World.Drawing.Camera));
        Assert.All(_crypt.VampiresGO, static vampire => Assert.True(vampire.Active));
        Assert.Equal(_crypt.TriggerZone.Position.X, light.Position.X, 0.1f);
        _game.Hold(Key.D, 1);
        Assert.True(_hero.Position.X > stands + 1);

        // The hero still cannot leave the room.
        _game.Hold(Key.D, 5);
        Assert.Equal(_game.Scene.Find<Crypt>()!.door!.Door.leadRoom!.MaxX, _hero.Position.X, 0.1f);
    }

    /// <summary>
    /// Sets the hero at the X of the trigger zone, waits for the cutscene to start and skips it
    /// with Space. The vampires must be inactive before and are active afterwards, which lets a
    /// test call it again once they have returned.
    /// </summary>
    void WakeThem()
    {
        Assert.All(_crypt.VampiresGO, static vampire => Assert.False(vampire.Active));
        _hero.movement.Position = _hero.Position with { X = _crypt.TriggerZone.Position.X };
        _game.Run(0.5f);
        // Skips the cutscene of the first visit.
        _game.Hold(Key.Space, 0.1f);
        _game.Run(0.1f);
        Assert.All(_crypt.VampiresGO, static vampire => Assert.True(vampire.Active));
    }

    void StrikeAll()
    {
        foreach (var vampire in _crypt.Vampires) vampire.ReceiveDamage(100000, DamageType.Default);
        _game.Run(0.5f);
    }
}
