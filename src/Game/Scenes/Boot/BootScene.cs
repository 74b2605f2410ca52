namespace Fenholt.Scenes;

/// <summary>The program's start: its services come to life behind the first loading screen, which then leaves for the menu.</summary>
public static class BootScene
{
    public static SceneDefinition Scene { get; } = new(SceneNames.Boot, static scene =>
    {
        scene.Add(new ProgramServices().Root);
        scene.Add(LoadingPicture.Build(setsOut: false));
        var bar = LoadingBar.Build(out var progress);
        bar.Add(new FirstLoadingScreen { progressBar = progress });
        scene.Add(bar);
    }) { ServesAll = true };
}
