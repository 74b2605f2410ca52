/*
 * Checks a monk's two uses in a peaceful village: sent with the S key, it finishes a laid vampire
 * and is then released, and as a follower of the hero it wounds a zombie and returns to the back
 * row.
 */
namespace Fenholt.Tests;

public class MonkTests
{
    [Fact]
    public void Kills_the_vampire_to_which_it_is_sent_and_is_free_again()
    {
        using var field = Village.InPeace();
        field.GoTo(-60);
        var monk = field.Spawn("monk", -60);
        field.Press(Key.W);
        field.Run(1);
        var zone = LaidVampire.Put(field.World, -56);
        field.Press(Key.S);
        Assert.True(field.RunUntil(() => zone.Vampire.VampireState == VampireState.Dead, limit: 3));
        // The two runs close in on the moment of release: after 4.8 seconds the monk still counts
        // in the zone with its collider off, and after 5.4 it is free.
        field.Run(4.8f);
        Assert.Equal((1, false, zone.stayPoints[0].Position.X), (zone.RecruitsOnSpot, monk.Get<Collider>()!.Enabled, monk.Position.X));
        field.Run(0.6f);
        Assert.Equal((0, true, false), (zone.RecruitsOnSpot, monk.Get<Collider>()!.Enabled, monk.HasWorkZone));
    }

    [Fact]
    public void Strikes_with_its_staff_beside_the_hero()
    {
        using var field = Village.InPeace();
        field.GoTo(55);
        field.Spawn("monk", 55);
        field.Press(Key.W);
        field.Run(2);
        var enemy = field.Send("zombie", 60, health: 1e6f);
        // The zombie cannot walk up to the squad, so the monk has to go to it.
        enemy.Movement.Enabled = false;
        Assert.True(field.RunUntil(() => enemy.Health < 1e6f, limit: 6));
        enemy.ReceiveDamage(1e7f, DamageType.Default);
        Assert.True(field.RunUntil(() => field.Squad.BackRecruits.Count == 1, limit: 2));
    }
}
