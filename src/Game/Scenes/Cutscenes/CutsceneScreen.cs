/*
 * Holds the screen parts that all cutscenes of a level share, and connects them to each cutscene.
 * The constructor builds the bars and the hint once and registers an interruption with the story.
 * Beside is then called once for each cutscene and returns the components for its object. These
 * calls have their own providers and controllers, but share _bars, _signs and _isPlaying, so the
 * code expects one cutscene at a time.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The black bars of all cutscenes. They replace the counters and block the hero's controls. A key skips the cutscene.</summary>
public sealed class CutsceneScreen
{
    const float BarHeight = 128, FadeSeconds = 0.5f;

    readonly ScreenTransition _bars;
    readonly WithoutSigns _signs;
    /// <summary>
    /// Written by the Started and Stopped handlers, and read by the story through the interruption.
    /// </summary>
    bool _isPlaying;

    public CutsceneScreen(LevelHud hud)
    {
        var (upper, lower) = Bars(BarHeight);
        var hint = Caption(
            new UIRect { Anchor = Anchors.BottomRight, AnchoredPosition = new(-60, 34), Size = new(420, 60) },
            Phrase.Of("cutscene.skip"),
            align: TextAlign.Right);
        // The hint is an entry beside the two bars, so it appears and disappears with them.
        _bars = new()
        {
            Entries = [new() { Graphic = upper.Require<Image>() }, new() { Graphic = lower.Require<Image>() }, new() { Graphic = hint.Require<Label>() }],
        };
        // Passes a function instead of a value, so that the story sees the state at the time it
        // asks.
        hud.Story.Interruptions.Add(() => _isPlaying);
        Root = Screen("Cutscene", ScreenOrder.Counters + 1, upper, lower, hint);
        // Disabled until a cutscene starts; the handlers in Beside switch it together with
        // _isPlaying.
        _signs = new() { Enabled = false };
        var counters = hud.Windows.gameplayCanvas.Add(new CanvasGroup());
        Root.Components.Add([_bars, _signs, new CanvasGroupInstaller(counters)]);
    }

    public SceneObject Root { get; }

    /// <summary>The components for an object that plays a cutscene.</summary>
    /// <param name="others">Disabled while a cutscene plays.</param>
    public Component[] Beside(CutsceneController controller, CutsceneControllerEventsProvider provider, params Component[] others)
    {
        var hero = new PlayerTransformProvider();
        var controls = new PlayerControlsActiveController { _playerTransformProvider = hero };
        var keys = new TransformComponentsActiveController { _transformProvider = hero, _controlledTypes = new(new PlayerInput()) };
        var counters = new CanvasGroupAlphaController { _alphaTransitionDuration = FadeSeconds };
        // Undone step by step in the Stopped handler. A new step here needs its opposite there, or
        // it outlasts the cutscene.
        provider.Started.Bind(_ =>
        {
            _isPlaying = _signs.Enabled = true;
            _bars.FadeIn();
            counters.SetControlsActiveState(false);
        });
        provider.Stopped.Bind(_ =>
        {
            _isPlaying = _signs.Enabled = false;
            _bars.FadeOut();
            counters.SetControlsActiveState(true);
        });
        return
        [
            controller, provider, new PlayableDirectorEventsProviderInstaller(provider), hero, controls, keys, counters,
            new OnDirectorEventComponentsActivator { _components = [controls, keys, .. others], _disabledOnPlay = true },
            new CutsceneAudience { controller = controller },
        ];
    }

    /// <summary>Black bars at the upper and the lower edge of the screen.</summary>
    public static (SceneObject Upper, SceneObject Lower) Bars(float height)
    {
        // The pivot lies on the screen's edge, so a bar reaches inwards from there and keeps its
        // edge when it is scaled, as RedMoonView does.
        return (Bar(Anchors.TopLeft, Anchors.TopRight, Anchors.Top), Bar(Anchors.BottomLeft, Anchors.BottomRight, Anchors.Bottom));

        // The anchors span the whole width, so the width in Size is 0 and only the height counts.
        SceneObject Bar(Vector2 from, Vector2 to, Vector2 pivot) => new("Bar")
        {
            Components =
            {
                new UIRect { AnchorMin = from, AnchorMax = to, Pivot = pivot, Size = new(0, height) }, new Image { Color = Color.Black, TakesPointer = false },
            },
        };
    }
}
