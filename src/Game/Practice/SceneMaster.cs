namespace Fenholt.Practice;

/// <summary>The shortest way to another scene: a picture before everything, and a bar that fills.</summary>
public sealed class SceneMaster : Component
{
    /// <summary>None: the old scene stays in sight until the new one stands.</summary>
    public Image? backGround;
    public Image? slider;

    public void SwitchScene(Scene scene) => SwitchScene(scene.Name);
    public void SwitchScene(string sceneName) => SwitchScene(LoadingUtility.NumberOf(World, sceneName));

    public void SwitchScene(int buildIndex)
    {
        World.Time.ReleaseSceneHolds();
        World.Time.BaseScale = 1;
        backGround?.Object.SetActive(true);
        StartRoutine(ScenesUtility.LoadSceneAsync(World, buildIndex, SceneMode.Single, progress => slider?.FillAmount = progress));
    }
}
