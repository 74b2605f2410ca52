namespace Fenholt.Practice;

/// <summary>The shortest way to another scene: a picture before everything, and a bar that fills.</summary>
public sealed class SceneMaster : Component
{
    /// <summary>None: the old scene stays in sight until the new one stands.</summary>
    public Image? backGround;
    public Image? slider;

    public void SwitchScene(int buildIndex) => SwitchScene(LoadingUtility.NameOf(World, buildIndex));
    public void SwitchScene(Scene scene) => SwitchScene(scene.Name);

    public void SwitchScene(string sceneName)
    {
        World.Time.ReleaseSceneHolds();
        World.Time.BaseScale = 1;
        backGround?.Object.SetActive(true);
        StartRoutine(Follow(World.Scenes.Load(sceneName)));
    }

    IEnumerator<Wait> Follow(SceneLoading load)
    {
        while (!load.IsDone)
        {
            slider?.FillAmount = load.Progress;
            yield return Wait.NextFrame;
        }
    }
}
