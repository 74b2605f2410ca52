/*
 * Checks that a flamethrower can be ordered to burn a flower field, finishes without harm and is
 * then free.
 */
namespace Fenholt.Tests;

public class FlamethrowerFieldTests
{
    [Fact]
    public void Can_be_sent_to_burn_a_field_of_flowers()
    {
        using var field = Village.InPeace();
        var flowers = Templates.FlowerField.Build();
        flowers.Transform.LocalPosition = new(-60, -4, 0);
        field.World.Scenes.Active.Add(flowers);
        field.GoToHour(9);
        field.GoTo(-52);
        var pyro = (FlamethrowerObject)field.Spawn("flamethrower", -52);
        field.Run(12);
        field.Press(Key.W);
        field.Press(Key.S);
        Assert.Equal(flowers.Get<FlowerInteractableZone>(), pyro.WorkZone);
        // The hero walks off, so the work must go on without him.
        field.GoTo(0);
        Assert.True(field.RunUntil(() => !flowers.Active, limit: 60), $"{flowers.GetAllBelow<DeadFlower_V2>().Count} left, he is at {pyro.Position.X}");
        Assert.Equal(pyro.MaxHealth, pyro.Health);
        Assert.True(field.RunUntil(() => !pyro.HasWorkZone, limit: 2));
        // Once the work is over his attack must aim at enemies alone again, without flowers among
        // its targets.
        Assert.Equal([CollisionLayers.Enemy], ((MeleeAttack)pyro.AttackType!).targetLayers);
    }
}
