using System.Diagnostics.CodeAnalysis;

namespace Fenholt.Startup;

/// <summary>Scenes by their numbers: what is in an open one, and the way to another.</summary>
public static class ScenesUtility
{
    public static bool TryFindObjectOfType<T>(World world, int sceneBuildIndex, [NotNullWhen(true)] out T? found) where T : class
    {
        found = world.Scenes.Find(LoadingUtility.NameOf(world, sceneBuildIndex))?.Find<T>();
        return found is not null;
    }

    /// <param name="updateProgress">Told in every frame, from 0 to 1.</param>
    public static IEnumerator<Wait> LoadSceneAsync(World world, int sceneBuildIndex, SceneMode mode, Action<float> updateProgress)
    {
        for (var load = world.Scenes.Load(LoadingUtility.NameOf(world, sceneBuildIndex), mode); !load.IsDone;)
        {
            updateProgress(load.Progress);
            yield return Wait.NextFrame;
        }
    }
}
