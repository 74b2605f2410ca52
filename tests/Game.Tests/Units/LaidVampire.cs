/*
 * Takes a vampire from the active scene's pool, sets it down at x, strikes it with 1000 damage and
 * returns its interaction zone a second later.
 */
namespace Fenholt.Tests;

/// <summary>A vampire that has been struck down.</summary>
static class LaidVampire
{
    public static KillVampireInteractionZone Put(World world, float x)
    {
        var vampire = (Vampire)world.Scenes.Active.Find<ObjectPool>()!.GetPooledObject("vampire")!;
        vampire.Position = new Vector3(x, -4, 0);
        world.Run(0.1f);
        vampire.ReceiveDamage(1000, DamageType.Default);
        world.Run(1);
        return vampire.InteractionZone;
    }
}
