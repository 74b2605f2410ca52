/*
 * Starts routines on one shared CoroutineManager, which is created on first need. Its object is
 * kept across scenes, so unloading the scene that asked for a routine does not end it.
 */
namespace Fenholt.Startup;

/// <summary>Runs routines that must continue while scenes change.</summary>
public static class CoroutineUtility
{
    public static Routine StartCoroutine(World world, IEnumerator<Wait> routine) => GetCoroutineManager(world).StartRoutine(routine);
    public static void StopCoroutine(Routine handle) => handle.Stop();

    public static CoroutineManager GetCoroutineManager(World world)
    {
        if (world.Scenes.Lasting.Find<CoroutineManager>() is { } manager) return manager;
        Log.Warning("Since the CoroutineManager did not exist on the scene, a new instance of it was created!");
        // Added to the active scene; OnCreated then keeps it beyond that scene.
        return world.Scenes.Active.Add(new SceneObject("CoroutineManager")).Add(new CoroutineManager());
    }
}

public sealed class CoroutineManager : Component
{
    protected override void OnCreated() => Object.KeepAcrossScenes();
}
