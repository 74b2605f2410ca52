namespace Fenholt.Scenes;

/// <summary>Between all other scenes.</summary>
public static class LoadingScene
{
    public static SceneDefinition Scene { get; } = new(SceneNames.Loading, static scene =>
    {
        scene.Add(LoadingPicture.Build(setsOut: true));
        var bar = LoadingBar.Build(out var progress);
        bar.Add(new SceneLoadingUI { progressBar = progress });
        scene.Add(bar);
    });
}
