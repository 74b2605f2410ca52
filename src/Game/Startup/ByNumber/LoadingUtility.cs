/*
 * Checks that no other change is running, then starts Load on the shared CoroutineManager, so that
 * the routine outlives the scenes it unloads. Load opens the loading scene on top of the others,
 * runs the operations one by one while it shows their progress, and closes that scene again.
 * SceneLoaderService stands aside from the start of Load until GoOn. An operation must report
 * isDone at some point, or the screen stays.
 */
namespace Fenholt.Startup;

/// <summary>
/// Changes scenes by number. The caller lists which scenes to load and to unload; this happens one after another behind
/// the loading screen. <see cref="SceneLoaderService"/> loads nothing during this time.
/// </summary>
public static class LoadingUtility
{
    /// <summary>
    /// Position of the loading scene in the catalog's numbered list.
    /// </summary>
    const int _LOAD_SCENE_ID = 2;

    /// <param name="operations">Run from the last to the first.</param>
    public static void StartLoading(World world, params LoadOperation[] operations) => StartLoading(world, showMC: false, operations);

    /// <param name="showMC">Whether the hero first walks to the next place on the map.</param>
    public static void StartLoading(World world, bool showMC, params LoadOperation[] operations)
    {
        // A request that comes during another change is dropped, not queued.
        var loader = world.Container.Resolve<SceneLoaderService>();
        if (loader.sceneIsLoading) Log.Warning("LoadingUtility. Another scene is on its way");
        else if (loader.sceneCatalog.numbered.Count == 0) Log.Info("LoadingUtility. There is nowhere to go from here");
        else CoroutineUtility.StartCoroutine(world, Load(world, loader, showMC, operations));
    }

    /// <summary>Replaces the active scene with another one.</summary>
    public static void ChangeTo(World world, int sceneBuildId) =>
        StartLoading(world, new LoadSceneOperation(sceneBuildId), new UnloadSceneOperation(NumberOf(world, world.Scenes.Active.Name)));

    /// <summary>
    /// The number must be a valid index of the list; the -1 that NumberOf gives for an unknown
    /// scene is not.
    /// </summary>
    public static string NameOf(World world, int sceneBuildId) => world.Container.Resolve<SceneLoaderService>().sceneCatalog.numbered[sceneBuildId];
    public static int NumberOf(World world, string scene) =>
        world.Container.TryResolve<SceneLoaderService>()?.sceneCatalog.numbered.IndexOf(scene) ?? -1;

    static IEnumerator<Wait> Load(World world, SceneLoaderService loader, bool showMC, LoadOperation[] operations)
    {
        loader.StandAside();
        var opening = world.Scenes.Load(NameOf(world, _LOAD_SCENE_ID), SceneMode.Additive);
        yield return Wait.For(opening);
        yield return Wait.NextFrame;
        if (!ScenesUtility.TryFindObjectOfType<LoadScreenView>(world, _LOAD_SCENE_ID, out var screen))
        {
            Log.Error($"LoadingUtility.StartLoading() - Can't find LoadScreenView on load scene with id: {_LOAD_SCENE_ID}");
            // This early exit needs its own GoOn, or the service would keep standing aside.
            loader.GoOn();
            yield break;
        }
        yield return Wait.For(screen.StartRoutine(screen.Show()));
        if (showMC && ScenesUtility.TryFindObjectOfType<LoadScreenMCMovement>(world, _LOAD_SCENE_ID, out var walker))
        {
            screen.ShowMC();
            walker.StopAllRoutines();
            // The first path is waited for, the rest is walked while the operations run. With four
            // levelsteps, the hero walks path 0 here and paths 1 and 2 afterwards.
            yield return Wait.For(walker.StartRoutine(walker.BeginMapMovement(0, 1)));
            walker.StartRoutine(walker.Move(walker._levelsteps.Length - 1));
        }
        else yield return Wait.NextFrame;

        for (var i = 0; i < operations.Length; i++)
        {
            // Counts from the end: ChangeTo passes load and then unload, so the old scene is
            // unloaded first.
            var operation = operations[^(i + 1)];
            CoroutineUtility.StartCoroutine(world, operation.Run(world));
            do
            {
                // Each operation gets an equal share. Halfway through the first of two this gives
                // (0 + 0.5) / 2 = 0.25, halfway through the second 0.75.
                screen.SetProgress((i + operation.progress) / operations.Length);
                yield return Wait.NextFrame;
            }
            while (!operation.isDone);
        }
        // The loop ends without showing the last operation's final progress, so it is set here.
        screen.SetProgress(1);
        yield return Wait.NextFrame;
        yield return Wait.For(screen.StartRoutine(screen.Hide()));
        yield return Wait.For(world.Scenes.Unload(opening.Scene!));
        loader.GoOn();
    }
}
