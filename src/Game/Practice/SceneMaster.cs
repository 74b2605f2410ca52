namespace Fenholt.Practice;

/// <summary>A simple way to change the scene, with a full-screen picture and a progress bar.</summary>
public sealed class SceneMaster : Component
{
    /// <summary>Null: the old scene stays visible until the new one is loaded.</summary>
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
