/*
 * Builds message windows and returns the component through which callers fill and use them. Each
 * builder creates texts and buttons with the small helpers, hands their Label and Button to the
 * window component, and lets Show put everything on a hidden screen. The caller must add the
 * component's Object to a scene or to another object, and something must activate it later.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Messages from the program. They can appear in any scene.</summary>
static class BootWindows
{
    /// <summary>
    /// Title and button are fixed here, while the message starts empty and is filled in later, for
    /// example through SetInfo.
    /// </summary>
    public static SimpleInfoWindow Info(Phrase title, Phrase button)
    {
        var (text, ok) = (Message(), Answer(0, button));
        var window = new SimpleInfoWindow { infoText = text.Require<Label>(), OKBut = ok.Require<Button>() };
        Show(window, title, "info", height: 540, text, ok);
        return window;
    }

    public static ServicesInitFailedWindow StartFailed()
    {
        var (text, restart, log) = (Message(), Answer(200, Phrase.Of("start.restart")), Answer(-200, Phrase.Of("log.share")));
        log.Add(new ShareLogsButton { neighbour = restart.Require<UIRect>() });
        var window = new ServicesInitFailedWindow { RestartGameBut = restart.Require<Button>(), infoText = text.Require<Label>() };
        window.infoText.Phrase = Phrase.Of("start.failed");
        Show(window, Phrase.Of("start.failed.title"), "warning", height: 580, text, FinePrint(new(0, 176), new CloudNote()), restart, log);
        return window;
    }

    public static SyncChooseSaveWindow ChooseSave()
    {
        var (text, local, remote) = (Message(y: 86), Answer(-200, Phrase.Of("save.keep-local")), Answer(200, Phrase.Of("save.load-cloud")));
        // Uses the same offsets as the buttons below. The columns are 400 apart and 390 wide,
        // which leaves a gap of 10 between the two texts.
        var (here, cloud) = (Contents(-200), Contents(200));
        var window = new SyncChooseSaveWindow
        {
            titleText = text.Require<Label>(), localText = here.Require<Label>(), remoteText = cloud.Require<Label>(),
            chooseLocalBut = local.Require<Button>(), chooseRemoteBut = remote.Require<Button>(),
        };
        KeyCap.PutOnSelected(local, remote);
        Show(window, Phrase.Of("save.two.title"), "house", height: 704, text, here, cloud, FinePrint(new(0, 198), new CloudNote()), local, remote);
        return window;
    }

    /// <summary>
    /// The default suits windows with only a message in the middle; ChooseSave raises it to 86 to
    /// make room for the two columns.
    /// </summary>
    static SceneObject Message(float y = -14) =>
        Text(new UIRect { AnchoredPosition = new(0, y), Size = new(720, 150) }, "", Look.Body, TextAlign.Center);

    /// <summary>The contents of one save, above the button that chooses it.</summary>
    static SceneObject Contents(float x) =>
        Text(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(x, 228), Size = new(390, 170) }, "", Look.Body, TextAlign.Center);

    static SceneObject Answer(float x, Phrase text) =>
        Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(x, 70), Size = new(360, 96) }, text);

    /// <summary>
    /// Attaching the component gives it the Object that callers add to their scenes, so a window
    /// that skips this step cannot be placed. The picture goes in front of the given content, in
    /// the space under the title.
    /// </summary>
    static void Show(Component window, Phrase title, string icon, float height, params SceneObject[] content)
    {
        var picture = Icon(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -92), Size = new(110, 110) }, icon);
        var screen = Screen($"{icon} window", ScreenOrder.Program, Backdrop(), Window(new UIRect { Size = new(920, height) }, title, [picture, .. content]));
        screen.Add(window);
        // Hidden from the start, because these windows are built long before they are needed, if
        // they are needed at all.
        screen.Active = false;
    }
}
