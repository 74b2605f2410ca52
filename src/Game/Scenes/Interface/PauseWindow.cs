using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The menu of a running day.</summary>
static class PauseWindow
{
    const float ButtonStep = 104;

    public static SceneObject Build(ReturnToMetaModule returnToMeta)
    {
        var menu = new PauseMenu();
        var settings = new SettingsFromPause { menu = menu };
        var (again, toMenu) = (new MainSceneRestartButton(), new PauseToMenuButton { mainMenu = SceneNames.MenuNumber, returnToMeta = returnToMeta });
        SceneObject[] buttons =
        [
            Row(0, Phrase.Of("pause.continue"), menu.CloseMenu, leaves: true), Row(1, Phrase.Of("settings.title"), settings.Open),
            Row(2, Phrase.Of("pause.again"), again.RestartMainScene), Row(3, Phrase.Of("pause.to-map"), returnToMeta.ReturnToMetaByUserIntent),
            Row(4, Phrase.Of("pause.to-menu"), toMenu.OnClick),
        ];
        var window = Window(new UIRect { Size = new(620, 744) }, Phrase.Of("pause.title"), buttons);
        window.Require<WindowEntrance>().first = buttons[0].Require<Button>();
        var screen = Screen("Pause", ScreenOrder.Menu, Backdrop(), window);
        screen.Active = false;
        (menu.buttons, menu.window) = ([.. buttons.Select(static button => button.Require<Button>())], screen);
        return new SceneObject("Pause menu") { Components = { menu, settings, again, toMenu }, Children = { screen } };
    }

    static SceneObject Row(int row, Phrase text, Action onClick, bool leaves = false) =>
        Button(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -130 - row * ButtonStep), Size = new(440, 92) }, text, onClick, leaves);
}
