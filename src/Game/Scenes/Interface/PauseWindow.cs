/*
 * Builds the pause menu of a level or of the practice field. Both entry points supply a frame and
 * two ways out, and the private Build adds the common rows, the window and the components. The
 * result is an outer object that stays active, with the hidden screen below it.
 */
using Fenholt.Practice;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The pause menu of a level.</summary>
static class PauseWindow
{
    /// <summary>
    /// Rows are 92 high, so this step leaves 12 between them.
    /// </summary>
    const float ButtonStep = 104;
    /// <summary>
    /// Rows 0 and 1 hold continuing and settings, so this is also the number of rows left when the
    /// ways out are hidden.
    /// </summary>
    const int FirstWayOut = 2;

    public static SceneObject Build(ReturnToMetaModule returnToMeta, SkipNightModule night)
    {
        SceneObject[] waysOut =
        [
            Row(FirstWayOut, Phrase.Of("pause.to-map"), returnToMeta.ReturnToMetaByUserIntent),
            Row(FirstWayOut + 1, Phrase.Of("pause.to-menu"), () => returnToMeta.Leave(SceneNames.Menu)),
        ];
        night.returnToMap = Array.ConvertAll(waysOut, static way => way.Require<Button>());
        var frame = Frame();
        // The window was built on this same rect, so it shrinks from 224 + 4 * 104 = 640 to 224 +
        // 2 * 104 = 432.
        night.onButtonsHidden.Add(() => frame.Size = SizeFor(rows: FirstWayOut));
        return Build(frame, waysOut);
    }

    /// <summary>The practice field has no saved day to continue, so it offers a restart instead.</summary>
    public static SceneObject BuildForPractice()
    {
        var (again, toMenu) = (new MainSceneRestartButton(), new PauseToMenuButton());
        var menu = Build(
            Frame(), Row(FirstWayOut, Phrase.Of("pause.again"), again.RestartMainScene), Row(FirstWayOut + 1, Phrase.Of("pause.to-menu"), toMenu.OnClick));
        // The click handlers already refer to these two; adding them here makes them components of
        // the scene as well.
        menu.Components.Add([again, toMenu]);
        return menu;
    }

    static SceneObject Build(UIRect frame, params SceneObject[] waysOut)
    {
        // Menu and settings come before the rows, whose click handlers call them.
        var menu = new PauseMenu();
        var settings = new SettingsFromPause { menu = menu };
        SceneObject[] buttons = [Row(0, Phrase.Of("pause.continue"), menu.CloseMenu, leaves: true), Row(1, Phrase.Of("settings.title"), settings.Open)];
        var window = Window(frame, Phrase.Of("pause.title"), [.. buttons, .. waysOut]);
        window.Require<WindowEntrance>().first = buttons[0].Require<Button>();
        var screen = Screen("Pause", ScreenOrder.Menu, Backdrop(), window);
        screen.Active = false;
        (menu.buttons, menu.window) = ([.. buttons.Select(static button => button.Require<Button>())], screen);
        // The components sit above the screen, so hiding the screen does not switch them off.
        return new SceneObject("Pause menu") { Components = { menu, settings }, Children = { screen } };
    }

    static UIRect Frame() => new() { Size = SizeFor(rows: 4) };
    static Vector2 SizeFor(int rows) => new(620, 224 + rows * ButtonStep);

    /// <summary>
    /// Row 3, for example, lies at -130 - 3 * 104 = -442.
    /// </summary>
    static SceneObject Row(int row, Phrase text, Action onClick, bool leaves = false) =>
        Button(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -130 - row * ButtonStep), Size = new(440, 92) }, text, onClick, leaves);
}
