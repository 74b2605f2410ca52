/*
 * Builds the hidden clip screen and connects it to the controller that pages through the clips.
 * The two buttons call ShowNextOrPrevious on the controller, with true for forward and false for
 * back. When the controller reports that it is shown, the hero's state machine goes to the
 * "lesson" state, and the story teller asks the screen whether it is active.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The window with short clips that explain the game.</summary>
static class ClipWindow
{
    /// <summary>
    /// Leaves a margin of 54 in the panel, which is 1088 wide: (1088 - 980) / 2 = 54, the same as
    /// the distance from the top edge.
    /// </summary>
    public static readonly Vector2 ClipSize = new(980, 430);

    static readonly Color s_shine = Color.Hex("#8a6a34");

    /// <param name="hero">Cannot move while the window is open.</param>
    /// <param name="story">Says nothing while the window is open.</param>
    public static SceneObject Build(Player hero, StoryTeller story)
    {
        // Weight 0 here and alpha 0 on the group below mean that neither the effect nor the panel
        // can be seen until something raises them.
        var look = new PostVolume { Profile = new() { Saturation = 0.2f, Vignette = 0.6f }, Weight = 0 };
        var text = Text(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 134), Size = new(940, 96) }, "", Look.Body, TextAlign.Center);
        var player = new SceneObject("Clip")
        {
            Components = { new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -54), Size = ClipSize }, new ClipArea() },
        };
        var group = new CanvasGroup { Alpha = 0 };
        var rays = new SceneObject("Rays")
        {
            Components = { new UIRect { Size = new(2300, 2300) }, new Image { Picture = "effects/rays", Color = s_shine, TakesPointer = false } },
        };
        var splash = new ScreenTransition { Entries = [new() { Graphic = rays.Require<Image>() }] };
        // Has to exist before the buttons, because their click handlers use it. The back button is
        // therefore assigned to its field afterwards.
        var videos = new TutorialVideoController { _volume = look, panel = group, _player = player, _text = text.Require<Label>(), _splash = splash };
        var next = Button(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 44), Size = new(280, 88) },
            Phrase.Of("common.go-on"),
            () => videos.ShowNextOrPrevious(true),
            leaves: true);
        next.Children.Add(KeyCap.Build(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(64, 4), Size = new(52, 52) }, "use"));
        videos._toPreviousTutorial = Button(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(-320, 44), Size = new(240, 88) },
            Phrase.Of("common.back"),
            () => videos.ShowNextOrPrevious(false));
        var screen = Screen(
            "Clips",
            ScreenOrder.Tutorial,
            Backdrop(),
            rays,
            Framed("Panel", "interface/panel", new UIRect { Size = new(1088, 740) }, player, text, next, videos._toPreviousTutorial));
        // This makes the screen the group's object, so the interruption below tests whether the
        // whole screen is active.
        screen.Add(group);
        screen.Add(splash);
        screen.Add(new WindowEntrance { first = next.Require<Button>(), springs = false });
        screen.Active = false;
        var mind = hero.Object.GetBelow<PlayerInput>(includeInactive: true)!.stateManager;
        videos.onShown.Bind(() => mind.SwitchState("lesson"));
        story.Interruptions.Add(() => group.Object.Active);
        // The controller is on the outer object, which is not deactivated together with the
        // screen.
        return new("Clips") { Components = { look, videos, new TutorialShowInstaller(videos) }, Children = { screen } };
    }
}
