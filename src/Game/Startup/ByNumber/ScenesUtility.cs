using System.Diagnostics.CodeAnalysis;

namespace Fenholt.Startup;

/// <summary>Loads scenes by number and finds components in open ones.</summary>
public static class ScenesUtility
{
    public static bool TryFindObjectOfType<T>(World world, int sceneBuildIndex, [NotNullWhen(true)] out T? found) where T : class
    {
        found = world.Scenes.Find(LoadingUtility.NameOf(world, sceneBuildIndex))?.Find<T>();
        return found is not null;
    }

    /// <param name="updateProgress">Called in every frame with the progress from 0 to 1.</param>
    public static IEnumerator<Wait> LoadSceneAsync(World world, int sceneBuildIndex, SceneMode mode, Action<float> updateProgress)
    {
        for (var load = world.Scenes.Load(LoadingUtility.NameOf(world, sceneBuildIndex), mode); !load.IsDone;)
        {
            updateProgress(load.Progress);
            yield return Wait.NextFrame;
        }
    }
}
