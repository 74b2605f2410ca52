using Fenholt.Practice;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The pause menu of a level.</summary>
static class PauseWindow
{
    const float ButtonStep = 104;

    public static SceneObject Build(ReturnToMetaModule returnToMeta)
    {
        var note = Text(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 52), Size = new(540, 40) },
            Phrase.Of("pause.night-anew"), Look.Small, TextAlign.Center);
        note.Add(new AfterDark());
        return Build(
            note,
            (Phrase.Of("pause.to-map"), returnToMeta.ReturnToMetaByUserIntent),
            (Phrase.Of("pause.to-menu"), () => returnToMeta.Leave(SceneNames.Menu)));
    }

    /// <summary>The practice field has no saved day to continue, so it offers a restart instead.</summary>
    public static SceneObject BuildForPractice()
    {
        var (again, toMenu) = (new MainSceneRestartButton(), new PauseToMenuButton());
        var menu = Build(null, (Phrase.Of("pause.again"), again.RestartMainScene), (Phrase.Of("pause.to-menu"), toMenu.OnClick));
        menu.Components.Add([again, toMenu]);
        return menu;
    }

    static SceneObject Build(SceneObject? note, params (Phrase Text, Action OnClick)[] waysOut)
    {
        var menu = new PauseMenu();
        var settings = new SettingsFromPause { menu = menu };
        SceneObject[] buttons =
        [
            Row(0, Phrase.Of("pause.continue"), menu.CloseMenu, leaves: true), Row(1, Phrase.Of("settings.title"), settings.Open),
            .. waysOut.Select(static (way, i) => Row(i + 2, way.Text, way.OnClick)),
        ];
        var window = Window(new UIRect { Size = new(620, 640) }, Phrase.Of("pause.title"), [.. buttons, .. note is null ? Array.Empty<SceneObject>() : [note]]);
        window.Require<WindowEntrance>().first = buttons[0].Require<Button>();
        var screen = Screen("Pause", ScreenOrder.Menu, Backdrop(), window);
        screen.Active = false;
        (menu.buttons, menu.window) = ([.. buttons.Select(static button => button.Require<Button>())], screen);
        return new SceneObject("Pause menu") { Components = { menu, settings }, Children = { screen } };
    }

    static SceneObject Row(int row, Phrase text, Action onClick, bool leaves = false) =>
        Button(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -130 - row * ButtonStep), Size = new(440, 92) }, text, onClick, leaves);
}
