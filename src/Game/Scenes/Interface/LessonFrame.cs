using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The screen elements of the tutorial: the elder with his text, the dimmed background, and an arrow that points to places.</summary>
sealed class LessonFrame
{
    public const float AtFeet = -320, OverHead = -74;

    static readonly Color s_dimming = Look.Plum.WithAlpha(0.5f);

    public LessonFrame()
    {
        var text = Text(new UIRect { Fills = true, AnchoredPosition = new(-14, 3), Size = new(-470, -40) }, "");
        var next = Button(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-32, 0), Size = new(190, 88) }, Phrase.Of("lesson.next"), leaves: true);
        next.Children.Add(KeyCap.Build(new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(16, 22), Size = new(100, 44) }, "next"));
        var button = next.Require<Button>();
        var place = new UIRect { Anchor = Anchors.Bottom, Size = new(1060, 164) };
        var pause = new TutorialFrame();
        var frame = new SceneObject("Frame")
        {
            Active = false,
            Components =
            {
                place,
                new Canvas { Layer = SortingLayer.SpriteMask, Order = ScreenOrder.Tutorial },
                new Image { Picture = "interface/panel", EdgeScale = 0.5f },
                pause, new WindowEntrance { first = button, springs = false },
            },
            Children = { Elder(), text, next },
        };
        var background = Area(new UIRect { Fills = true });
        background.Add(new Image { Color = s_dimming, TakesPointer = false });
        // A click anywhere else also continues.
        var blocker = Area(new UIRect { Fills = true });
        blocker.Components.Add([new HitArea(), new Button { onClick = { button.onClick.Invoke } }]);
        (background.Active, blocker.Active) = (false, false);

        Screen = Widgets.Screen("Lessons", ScreenOrder.Tutorial, background, blocker, Area(new UIRect { Fills = true, AnchoredPosition = new(0, 6) }, frame));
        Elements = new()
        {
            Frame = pause, NextButton = button, mainText = text.Require<Label>(), mainFrame = place, blockedRaycastObject = blocker, Background = background,
            Canvas = Screen.Require<Canvas>(),
        };
        var arrow = Picture(
            new UIRect { AnchorMin = new(0.5f, 0.33f), AnchorMax = new(0.5f, 0.33f), AnchoredPosition = new(-560, 215), Size = new(130, 130) },
            "interface/guide-arrow");
        Arrow = new() { canvas = Elements.Canvas, PointerUI = arrow.Require<UIRect>() };
        var follower = Area(new UIRect { Fills = true }, arrow);
        follower.Active = false;
        follower.Add(Arrow);
        Screen.Children.Add(follower);
    }

    public SceneObject Screen { get; }
    public TutorialUIElements Elements { get; }
    public PointerFollower Arrow { get; }

    /// <summary>Moving the hero or giving an order also continues the tutorial.</summary>
    public void GoOnWithKeys()
    {
        Elements.mainFrame.Object.Add(new PlayingOn { next = Elements.NextButton, text = Elements.mainText });
        Elements.Background.Add(new ClearsForWalker { dimming = Elements.Background.Require<Image>() });
    }

    /// <summary>A hint near the hero that explains a key. The tutorial shows and hides it.</summary>
    /// <param name="key">An action of <see cref="KeyCap"/>.</param>
    /// <param name="y">Above his head, so that it is not hidden by the frame, or at his feet, so that it does not cover buildings.</param>
    /// <param name="room">Width of the key.</param>
    /// <param name="press">A button that does the same as the key when the player clicks on the hint.</param>
    public static SceneObject Hint(Player hero, string key, Phrase words, float y = AtFeet, float room = 56, PlayerInputButton? press = null)
    {
        var caption = Caption(new UIRect { Fills = true, AnchoredPosition = new(room / 2 + 4, 2), Size = new(-room - 40, 0) }, words);
        var hint = Plate(new UIRect { AnchoredPosition = new(0, y), Size = new(room, 60) },
            KeyCap.Build(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(16, 0), Size = new(room, 44) }, key), caption);
        hint.Components.Add([new WithHero { hero = hero.Transform }, new GrowsWithText { text = caption.Require<Label>(), margin = new(room + 50, 0) }]);
        if (press is not null) hint.Components.Add([new Button(), new Liveliness(), press]);
        hint.Active = false;
        return hint;
    }

    /// <summary>An arrow that moves to and fro beside or above an element of the screen.</summary>
    public static SceneObject Pointer(UIRect place, bool pointsDown)
    {
        var arrow = Picture(new UIRect { Size = place.Size }, "interface/guide-arrow");
        if (pointsDown) arrow.Transform.LocalAngle = -90;
        return new("Pointer")
        {
            Active = false,
            Components = { place, new PointersMoving { isMovingUpDown = pointsDown, pointer = place } },
            Children = { arrow },
        };
    }

    public static SceneObject Elder()
    {
        var elder = new Rig { Figure = "figures/pig+figures/monk" };
        elder["tool"].Visible = false;
        return Speaker(elder, Stage.Idler);
    }

    /// <summary>A figure at the left end of a text box. The head is above the edge.</summary>
    public static SceneObject Speaker(SceneObject figure) => new("Speaker")
    {
        Components = { new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(100, -72), Size = Vector2.Zero } },
        Children = { figure },
    };

    public static SceneObject Speaker(Rig figure, AnimatorController moves) => Speaker(new("Figure")
    {
        Scale = new(50, 50, 1), Components = { figure, new Animator { Controller = moves, TimeBase = TimeBase.Unscaled } },
    });

    /// <summary>Makes the dimmed background clearer while the hero walks.</summary>
    sealed class ClearsForWalker : Component
    {
        const float AlphaForWalker = 0.12f, AlphaASecond = 1.5f;

        public required Image dimming;

        [Inject] PlayerControls _controls = null!;

        protected override void OnFrame()
        {
            var wanted = _controls.Move.Horizontal != 0 && !World.Time.IsPaused ? AlphaForWalker : s_dimming.A;
            var step = AlphaASecond * World.Time.UnscaledDelta;
            dimming.Color = dimming.Color.WithAlpha(dimming.Color.A + Math.Clamp(wanted - dimming.Color.A, -step, step));
        }
    }

    sealed class WithHero : Component
    {
        public required Transform hero;

        protected override void OnLateFrame()
        {
            var canvas = Object.GetAbove<Canvas>()!;
            Transform.Position = Transform.Position with { X = canvas.FromWorld(hero.Position).X };
        }
    }
}
