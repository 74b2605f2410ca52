using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>What the program itself has to say, whatever scene is open.</summary>
static class BootWindows
{
    public static SimpleInfoWindow Info(Phrase title, Phrase button)
    {
        var (text, ok) = (Message(), Answer(0, button));
        var window = new SimpleInfoWindow { infoText = text.Require<Label>(), OKBut = ok.Require<Button>() };
        Show(window, title, "info", text, ok);
        return window;
    }

    public static ServicesInitFailedWindow StartFailed()
    {
        var (text, restart) = (Message(), Answer(0, "Restart"));
        text.Require<Label>().Text = "The game could not start. Please restart it.";
        var window = new ServicesInitFailedWindow { RestartGameBut = restart.Require<Button>() };
        Show(window, "Something is wrong", "warning", text, restart);
        return window;
    }

    public static SyncChooseSaveWindow ChooseSave()
    {
        var (text, local, remote) = (Message(), Answer(-200, "Keep this one"), Answer(200, "Load cloud save"));
        var window = new SyncChooseSaveWindow
        {
            titleText = text.Require<Label>(), chooseLocalBut = local.Require<Button>(), chooseRemoteBut = remote.Require<Button>(),
        };
        Show(window, "Two saves", "house", text, FinePrint(new(0, 168), new CloudNote()), local, remote);
        return window;
    }

    static SceneObject Message() =>
        Text(new UIRect { AnchoredPosition = new(0, -14), Size = new(720, 150) }, "", Look.Body, TextAlign.Center);

    static SceneObject Answer(float x, Phrase text) =>
        Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(x, 70), Size = new(360, 96) }, text);

    static void Show(Component window, Phrase title, string icon, params SceneObject[] content)
    {
        var picture = Icon(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -92), Size = new(110, 110) }, icon);
        var screen = Screen("Program window", ScreenOrder.Program, Backdrop(), Window(new UIRect { Size = new(920, 540) }, title, [picture, .. content]));
        screen.Add(window);
        screen.Active = false;
    }
}
