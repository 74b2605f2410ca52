/*
 * Checks when the hero can stake a lying vampire, how long the deed holds him and where the key
 * hint appears. LaidVampire puts a zone with its vampire into the field, SetCanKillVampires on the
 * VampireKiller grants the ability, and F drives the stake in. Movement and time are then played
 * through the field to see when he is free again.
 */
namespace Fenholt.Tests;

public class VampireKillTests
{
    [Fact]
    public void Stakes_a_lying_vampire_and_is_free_again_after_five_seconds()
    {
        using var field = new Battlefield(heroX: 0);
        var zone = LaidVampire.Put(field.World, 1);
        // Without the ability, the same press leaves the vampire lying.
        field.Hold(Key.F, 0.1f);
        Assert.Equal(VampireState.Lay, zone.Vampire.VampireState);

        field.Part<VampireKiller>().SetCanKillVampires(true);
        field.Run(0.1f);
        field.Hold(Key.F, 0.1f);
        var place = zone.PlayerStayPoint.Position.X;
        Assert.Equal((VampireState.Dead, place), (zone.Vampire.VampireState, field.Hero.Position.X));
        // The vampire is dead, and the hero cannot stake the next one yet.
        Assert.False(zone.DeadVampireInteractable.IsActiveAndEnabled);
        var next = LaidVampire.Put(field.World, 1);
        field.Hold(Key.F, 0.1f);
        Assert.Equal(VampireState.Lay, next.Vampire.VampireState);
        Assert.DoesNotContain(field.World.Scenes.Active.FindAll<UseKeyHint>(), static key => key.canvas.Enabled);
        // He still stands after about 3.7 seconds from the staking press but walks again before
        // 4.4. The next two seconds pass the five-second mark, after which a new vampire can be
        // staked.
        field.Hold(Key.D, 3.5f);
        Assert.Equal(place, field.Hero.Position.X);
        field.Hold(Key.D, 0.7f);
        Assert.True(field.Hero.Position.X > place + 1);
        field.Run(2);
        Assert.False(zone.Vampire.Object.Active);
        Assert.True(LaidVampire.Put(field.World, 1).DeadVampireInteractable.IsActiveAndEnabled);
    }

    /// <summary>One step further, the same key pays for a building.</summary>
    [Fact]
    public void The_key_is_shown_exactly_where_it_drives_the_stake_in()
    {
        using var field = new Battlefield(heroX: 0);
        var (one, other) = (LaidVampire.Put(field.World, 10), LaidVampire.Put(field.World, 14));
        field.Part<VampireKiller>().SetCanKillVampires(true);
        // Collects both answers, so the sweep must meet places with the hint and places without
        // it. Otherwise two constant values could agree all the way.
        HashSet<bool> seen = [];
        for (var x = 2f; x < 22; x += 0.3f)
        {
            field.Hero.movement.Position = field.Hero.Position with { X = x };
            field.Run(0.1f);
            var isShown = field.World.Scenes.Active.FindAll<UseKeyHint>().Exists(static key => key.canvas.Enabled);
            Assert.Equal(one.DeadVampireInteractable.IsOffered || other.DeadVampireInteractable.IsOffered, isShown);
            seen.Add(isShown);
        }
        Assert.Equal(2, seen.Count);
    }

    [Fact]
    public void Is_free_at_once_if_he_comes_too_late()
    {
        using var field = new Battlefield(heroX: 0);
        var zone = LaidVampire.Put(field.World, 1);
        field.Part<VampireKiller>().SetCanKillVampires(true);
        field.Run(0.1f);
        // The zone goes off after the hero could use it but before he presses, so the press must
        // neither kill nor hold him.
        zone.Enabled = false;
        field.Hold(Key.F, 0.1f);
        field.Hold(Key.D, 0.5f);
        Assert.True(field.Hero.Position.X > 2);
        Assert.Equal(VampireState.Lay, zone.Vampire.VampireState);
    }
}
