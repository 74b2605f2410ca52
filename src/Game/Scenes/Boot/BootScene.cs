/*
 * Puts together the first scene from the root of ProgramServices, a loading picture and a progress
 * bar. The bar carries the FirstLoadingScreen and a hidden button that works on the same
 * RemoteSceneLoader that the services start.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The start of the program. The services start behind the first loading screen, then the menu opens.</summary>
public static class BootScene
{
    public static SceneDefinition Scene { get; } = new(SceneNames.Boot, static scene =>
    {
        var services = new ProgramServices();
        scene.Add(services.Root);
        scene.Add(LoadingPicture.Build(setsOut: false));
        var bar = LoadingBar.Build(out var progress);
        bar.Add(new FirstLoadingScreen { progressBar = progress });
        bar.Children.Add(StartAnew(bar, services.RemoteScenes));
        scene.Add(bar);
    }) { ServesAll = true };

    static SceneObject StartAnew(SceneObject bar, RemoteSceneLoader remoteScenes)
    {
        var button = Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(690, 24), Size = new(400, 84) }, Phrase.Of("packs.start-anew"));
        button.Add(new SelectOnStart());
        button.Active = false;
        // Sits on the bar and not on the button, so that it is active while the button is still
        // hidden.
        bar.Add(new RemoteSceneLoderResetLoadBut { but = button.Require<Button>(), remSceneLoader = remoteScenes });
        return button;
    }
}
