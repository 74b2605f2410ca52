/*
 * Drives the interface as a player would, with pointer, keys and gamepad, and checks clicks,
 * selection, highlights and layout. The helpers at the end build canvases and elements, and Click
 * and Tap feed input and step the world so that it takes effect. Positions are in canvas units
 * counted from the middle of the screen, where a height of 1080 units spans the 720 pixels of
 * s_screen, while Input.MovePointer takes pixels from the corner. Canvases with a higher order lie
 * in front.
 */
using System.Numerics;

namespace Fenholt.Engine.Tests;

public class InterfaceTests
{
    static readonly Vector2 s_screen = new(1280, 720);

    [Fact]
    public void An_element_blocks_the_pointer_from_everything_behind_it()
    {
        var clicks = new List<string>();
        var window = Element("Window", new UIRect { Size = new(400, 400) }, new Image());
        var world = TestWorld.With(
            Camera(),
            new SceneObject("World button")
            {
                Components = { new BoxCollider { Size = new(8, 8, 1) }, new WorldTarget { onClick = { () => clicks.Add("world") } } },
            },
            Screen(0, ButtonThat("below", () => clicks.Add("below"))),
            Screen(1, window));
        // Shares the mouse button with the controls, to show whether a click that hit something
        // also reaches the game.
        var hit = world.Input.Add(new InputAction("Hit", Key.MouseLeft));

        Click(world, Vector2.Zero);
        Assert.Equal([], clicks);
        Assert.False(hit.Pressed);

        window.SetActive(false);
        Click(world, Vector2.Zero);
        Assert.Equal(["below"], clicks);

        // 150 units to the side misses the button in the middle but still meets the box in the
        // world behind it.
        Click(world, new Vector2(150, 0));
        Assert.Equal(["below", "world"], clicks);
        // Click returns in the frame of the release, so Released would be true here if the action
        // had received the click.
        Assert.False(hit.Released);
        // Here zero means the corner of the screen in pixels, where nothing lies under the
        // pointer, so the press goes to the action.
        world.Input.MovePointer(Vector2.Zero);
        world.Input.Press(Key.MouseLeft);
        world.Step(TestWorld.Frame);
        Assert.True(hit.Pressed);
    }

    [Fact]
    public void Fully_transparent_panels_let_the_pointer_pass()
    {
        var clicks = 0;
        var fade = new Image { Color = Color.Clear };
        var hint = new CanvasGroup { Alpha = 0 };
        var world = TestWorld.With(
            Screen(0, ButtonThat("Button", () => clicks++)),
            Screen(1, Element("Fade", new UIRect { Fills = true }, fade), Element("Hint", hint, new UIRect { Fills = true }, new Image())));
        Click(world, Vector2.Zero);
        Assert.Equal(1, clicks);
        hint.Alpha = 0.1f;
        Click(world, Vector2.Zero);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Elements_keep_to_their_anchors_when_the_screen_changes()
    {
        var corner = new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(-40, -30), Size = new(200, 100) };
        var band = new UIRect { AnchorMin = Anchors.BottomLeft, AnchorMax = Anchors.BottomRight, Size = new(-100, 80) };
        var inside = new UIRect { Anchor = Anchors.Left };
        var world = TestWorld.With(
            Screen(0, Element("Corner", corner), new SceneObject("Band") { Components = { band }, Children = { Element("Inside", inside) } }));
        // The canvas measures 1920 by 1080 units, so its top right corner is (960, 540) and the
        // offset gives (920, 510). The band stretches between its anchors: 1920 - 100 = 1820. Its
        // left end, where "Inside" hangs, is at -910.
        Assert.Equal((920, 510), Place(corner));
        Assert.Equal(1820, band.Width);
        Assert.Equal((-910, -540), Place(inside));

        // The height stays at 1080 units while the width shrinks to 1440, half of which is 720:
        // 720 - 40 = 680 and 1440 - 100 = 1340. Step(0) updates the layout without letting time
        // pass.
        world.Drawing.ScreenSize = new Vector2(1440, 1080);
        world.Step(0);
        Assert.Equal((680, 510), Place(corner));
        Assert.Equal(1340, band.Width);
        Assert.Equal((-670, -540), Place(inside));
        Assert.Equal(new Vector2(-40, -30), corner.AnchoredPosition);
    }

    [Fact]
    public void A_canvas_that_was_inactive_while_the_screen_changed_fits_it_afterwards()
    {
        var corner = new UIRect { Anchor = Anchors.TopRight };
        var canvas = Screen(0, Element("Corner", corner));
        var world = TestWorld.With(canvas);
        canvas.SetActive(false);
        world.Drawing.ScreenSize = new Vector2(1440, 1080);
        world.Step(0);
        // No step follows, so activating the canvas must itself bring the layout up to date with
        // the screen that changed meanwhile.
        canvas.SetActive(true);
        Assert.Equal((720, 540), Place(corner));
    }

    [Fact]
    public void The_colour_of_a_nested_canvas_does_not_affect_its_neighbours()
    {
        var shown = new TintReader();
        // The half transparent canvas comes before its neighbour, so a tint that was not restored
        // after it would show up in the reader.
        var inner = Element("Inner", new CanvasGroup { Alpha = 0.5f }, new Canvas());
        TestWorld.With(Screen(0, inner, Element("Beside", shown))).Compose(new Frame());
        Assert.Equal(Color.White, shown.Tint);
    }

    [Fact]
    public void A_list_slides_on_after_a_swipe_but_not_if_the_pointer_rested_before_its_release()
    {
        var content = new UIRect { Anchor = Anchors.Top, Size = new(400, 9000) };
        var list = new ScrollView { Content = content };
        var view = Element("View", new UIRect { Size = new(400, 400) }, new Image(), list);
        view.Children.Add(Element("Content", content));
        var world = TestWorld.With(Screen(0, view));

        // Both calls make the same swipe. Only the rest before the release differs, and it must
        // take away the momentum.
        Assert.InRange(RunsOn(afterRest: 0), 50, 2000);
        Assert.InRange(RunsOn(afterRest: 0.5f), 0, 1);

        float RunsOn(float afterRest)
        {
            list.NormalizedPosition = 1;
            // The swipe starts 100 pixels below the middle, which is 150 units and so still inside
            // the view of 400, and moves up 10 pixels a frame to end at the middle.
            world.Input.MovePointer(s_screen / 2 - new Vector2(0, 100));
            world.Step(TestWorld.Frame);
            world.Input.Press(Key.MouseLeft);
            for (var i = 0; i < 10; i++)
            {
                world.Step(TestWorld.Frame);
                world.Input.MovePointer(world.Input.Pointer + new Vector2(0, 10));
            }
            // The last move of the loop has not been seen by the world yet, so it needs one more
            // step before the release.
            world.Step(TestWorld.Frame);
            world.Run(afterRest);
            world.Input.Release(Key.MouseLeft);
            // The release takes effect at the next step, so this is the position under the finger,
            // and the difference below is what the list travelled by itself.
            var place = content.AnchoredPosition.Y;
            world.Run(3);
            return content.AnchoredPosition.Y - place;
        }
    }

    [Fact]
    public void A_listener_that_fails_during_keyboard_input_does_not_end_the_game()
    {
        var (left, right) = (ButtonThat("Left", () => { }, -400), new Slider { onValueChanged = { _ => throw new InvalidOperationException("broken") } });
        // Moving the selection away from this button calls a listener that throws, and the
        // slider's listener throws when its value changes. Both the selection and the value must
        // still arrive.
        left.Get<Button>()!.onHighlight.Add(_ => throw new InvalidOperationException("broken"));
        var world = TestWorld.With(Screen(0, left, Element("Right", new UIRect { AnchoredPosition = new(400, 0) }, new Image(), right)));
        left.Get<Button>()!.Select();
        Tap(world, Key.Right);
        Assert.True(right.IsSelected);
        Tap(world, Key.Right);
        Assert.InRange(right.Value, 0.01f, 1);
    }

    [Fact]
    public void Canvases_of_different_scale_share_one_coordinate_system()
    {
        var icon = new UIRect { AnchoredPosition = new(-300, 0) };
        var target = new UIRect { Anchor = Anchors.TopLeft };
        var wide = Screen(0, Element("Icon", icon));
        // This canvas scales by width, 960 / 1920 = 0.5, so the icon's offset of -300 becomes
        // -150. The other scales by height, 1080 / 1080 = 1, and has its left edge at -480.
        wide.Get<Canvas>()!.Match = 0;
        var other = Screen(1, Element("Target", target));
        var world = TestWorld.With(wide, other);
        world.Drawing.ScreenSize = new Vector2(960, 1080);
        world.Step(0);
        Assert.Equal((-150, 0), Place(icon));

        // Changing the parent keeps the place on screen although the scale changes from 0.5 to 1,
        // so the anchored offset has to be recalculated.
        icon.Transform.SetParent(other.Transform);
        Assert.Equal((-150, 0), Place(icon));
        icon.Transform.Position = target.Transform.Position;
        Assert.Equal((-480, 540), Place(icon));
        Assert.Equal(new Vector2(-480, 540), icon.AnchoredPosition);
    }

    [Fact]
    public void A_disabled_button_can_still_be_invoked_by_code()
    {
        var clicks = 0;
        var button = ButtonThat("Button", () => clicks++);
        var world = TestWorld.With(Screen(0, button));
        button.Get<Button>()!.Interactable = false;
        Click(world, Vector2.Zero);
        Assert.Equal(0, clicks);
        // Interactable stops the pointer, whereas invoking the event directly does not pass
        // through that check.
        button.Get<Button>()!.onClick.Invoke();
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Quick_clicks_are_not_lost_on_a_slow_computer()
    {
        var clicks = 0;
        var world = TestWorld.With(Screen(0, ButtonThat("Button", () => clicks++)));
        world.Input.MovePointer(s_screen / 2);
        world.Step(0.1f);
        world.Input.Press(Key.MouseLeft);
        // Each round ends one click and begins the next between two steps, so a release and a
        // press arrive in the same frame. With the final release this makes three clicks.
        for (var i = 0; i < 2; i++)
        {
            world.Step(0.1f);
            world.Input.Release(Key.MouseLeft);
            world.Input.Press(Key.MouseLeft);
        }
        world.Step(0.1f);
        world.Input.Release(Key.MouseLeft);
        world.Step(0.1f);
        Assert.Equal(3, clicks);
    }

    [Fact]
    public void A_resting_pointer_clicks_what_appeared_under_it_while_keys_were_used()
    {
        var clicks = 0;
        var button = ButtonThat("Button", () => clicks++);
        button.SetActive(false);
        var world = TestWorld.With(Screen(0, button));
        world.Input.MovePointer(s_screen / 2);
        world.Step(TestWorld.Frame);
        // The key makes the keyboard the device used last, and the pointer does not move again
        // afterwards. The button that appears must still be found under it.
        Tap(world, Key.A);
        button.SetActive(true);
        world.Step(TestWorld.Frame);
        world.Input.Press(Key.MouseLeft);
        // Another key goes down in the same frame as the mouse button, and it must not cost the
        // click.
        world.Input.Press(Key.D);
        world.Step(TestWorld.Frame);
        world.Input.Release(Key.MouseLeft);
        world.Step(TestWorld.Frame);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Keys_move_the_selection_but_never_behind_a_window()
    {
        var left = ButtonThat("Left", () => { }, -400);
        var right = ButtonThat("Right", () => { }, 400);
        var inWindow = ButtonThat("In window", () => { });
        var window = new SceneObject("Window") { Components = { new UIRect { Fills = true }, new Image() }, Children = { inWindow } };
        window.SetActive(false);
        var world = TestWorld.With(Screen(0, left, right), Screen(1, window));
        var selection = world.Interface.Selection;

        // With nothing selected, a direction key has no starting point and selects nothing.
        Tap(world, Key.Right);
        Assert.Null(selection.Now);
        left.Get<Button>()!.Select();
        Tap(world, Key.Right);
        Assert.Same(right, selection.Now?.Object);

        window.SetActive(true);
        inWindow.Get<Button>()!.Select();
        // The left button lies in that direction but behind the window that fills the screen, so
        // the selection stays where it is.
        Tap(world, Key.Left);
        Assert.Same(inWindow, selection.Now?.Object);
        window.SetActive(false);
        // The selected button vanished with its window, and the step returns the selection to the
        // one held before the window opened.
        world.Step(TestWorld.Frame);
        Assert.Same(right, selection.Now?.Object);
    }

    [Fact]
    public void A_press_on_a_control_reports_the_device()
    {
        var devices = new List<string>();
        var button = ButtonThat("Play", () => { });
        var world = TestWorld.With(Screen(0, button));
        // No action is added here, so the reports come from the control being pressed and not from
        // an InputAction.
        world.Input.ActionPerformed += devices.Add;
        button.Get<Button>()!.Select();
        Tap(world, Key.GamepadSouth);
        Click(world, Vector2.Zero);
        Tap(world, Key.Enter);
        Assert.Equal(["Gamepad", "Mouse", "Keyboard"], devices);
    }

    [Fact]
    public void Keys_select_no_control_outside_the_screen_or_behind_a_window()
    {
        var (inWindow, inPlay, below) = (ButtonThat("In window", () => { }), ButtonThat("In play", () => { }, -400), ButtonThat("Below the edge", () => { }));
        // The screen ends at -540, so this button lies 160 units below the edge. The one to the
        // left is visible but belongs to a canvas that leaves the keys free.
        below.Get<UIRect>()!.AnchoredPosition = new(0, -700);
        var play = Screen(0, inPlay);
        play.Require<Canvas>().LeavesKeysFree = true;
        var world = TestWorld.With(play, Screen(1, inWindow, below));

        inWindow.Get<Button>()!.Select();
        foreach (var way in (Key[])[Key.Left, Key.Down])
        {
            Tap(world, way);
            Assert.Same(inWindow, world.Interface.Selection.Now?.Object);
        }
    }

    [Fact]
    public void The_up_key_selects_the_badge_on_a_card_and_the_right_key_the_next_card()
    {
        // The badge covers the card's upper right corner, from 70 to 120 across and up to 170,
        // above the card's top at 150. Its middle also lies to the right of the card's, yet the
        // right key must pass it over for the next card, which begins at 140.
        SceneObject[] places = [Place("Card", 0, 0, 200, 300), Place("Badge", 95, 145, 50, 50), Place("Next card", 240, 0, 200, 300)];
        var world = TestWorld.With(Screen(0, places));
        var selection = world.Interface.Selection;
        foreach (var (way, found) in ((Key, int)[])[(Key.Right, 2), (Key.Up, 1)])
        {
            places[0].Get<Button>()!.Select();
            Tap(world, way);
            Assert.Same(places[found], selection.Now?.Object);
        }
        Tap(world, Key.Down);
        Assert.Same(places[0], selection.Now?.Object);
        // On the way back the badge lies nearer to the next card than the card's middle does, and
        // it must be passed over again.
        Tap(world, Key.Right);
        Tap(world, Key.Left);
        Assert.Same(places[0], selection.Now?.Object);
    }

    [Fact]
    public void Keys_prefer_controls_in_the_same_row_and_never_go_far_to_the_side()
    {
        SceneObject[] places =
        [
            Place("New cards", -160, -400, 340, 92), Place("To the map", 570, -400, 330, 92),
            Place("Card", 216, -60, 330, 500), Place("Help", -800, 480, 50, 50),
        ];
        var world = TestWorld.With(Screen(0, places));
        (int, Key, int)[] ways = [(0, Key.Right, 1), (1, Key.Left, 0), (1, Key.Up, 2), (2, Key.Down, 1), (0, Key.Left, 0), (1, Key.Right, 1)];
        foreach (var (from, way, found) in ways)
        {
            places[from].Get<Button>()!.Select();
            Tap(world, way);
            Assert.Same(places[found], world.Interface.Selection.Now?.Object);
        }
    }

    [Fact]
    public void An_upright_slider_uses_the_vertical_keys_and_leaves_the_others_to_the_selection()
    {
        var value = new Slider { Value = 0.5f };
        var (slider, beside) = (Element("Slider", new UIRect { Size = new(400, 40) }, new Image(), value), ButtonThat("Beside", () => { }, -300));
        // The turn stands the 400 unit side upright, so up adds a step of 0.05 to the value and
        // left is free to move the selection to the button beside it.
        slider.Transform.LocalAngle = 90;
        var world = TestWorld.With(Screen(0, slider, beside));
        var selection = world.Interface.Selection;
        value.Select();
        Tap(world, Key.Up);
        Assert.Equal((0.55f, value), (value.Value, selection.Now));
        Tap(world, Key.Left);
        Assert.Equal((0.55f, beside), (value.Value, selection.Now?.Object));
    }

    static SceneObject Place(string name, float x, float y, float width, float height) => new(name)
    {
        Components = { new UIRect { AnchoredPosition = new(x, y), Size = new(width, height) }, new Image(), new Button() },
    };

    [Fact]
    public void Only_the_control_of_the_device_used_last_is_highlighted()
    {
        var lit = new HashSet<string>();
        var (left, right) = (ButtonThat("Left", () => { }, -400), ButtonThat("Right", () => { }, 400));
        foreach (var button in (SceneObject[])[left, right])
            button.Get<Button>()!.onHighlight.Add(isLit => _ = isLit ? lit.Add(button.Name) : lit.Remove(button.Name));
        var world = TestWorld.With(Screen(0, left, right));

        Click(world, new Vector2(-400, 0));
        Assert.Equal(["Left"], lit);
        left.Get<Button>()!.Select();
        // The pointer still rests on the left button, but the key was used last, so the highlight
        // goes to the right one alone.
        Tap(world, Key.Right);
        Assert.Equal(["Right"], lit);
        // A move of 5 units on the same button is enough to hand the highlight back to the
        // pointer.
        world.Input.MovePointer(s_screen / 2 + new Vector2(-395, 0) * s_screen.Y / 1080);
        world.Step(TestWorld.Frame);
        Assert.Equal(["Left"], lit);

        // The selection by keys continues from the clicked control.
        Click(world, new Vector2(-400, 0));
        Tap(world, Key.Right);
        Assert.Equal(["Right"], lit);

        // A click on a control that is shown during play does not move the selection.
        left.Transform.Parent!.Object.Get<Canvas>()!.LeavesKeysFree = true;
        Click(world, new Vector2(-400, 0));
        Assert.Same(right, world.Interface.Selection.Now?.Object);
    }

    [Fact]
    public void The_key_for_leaving_closes_only_the_top_window()
    {
        var (lower, upper) = (Leavable("Lower"), Leavable("Upper"));
        var world = TestWorld.With(Screen(0, lower), Screen(1, upper));
        var menu = world.Input.Add(new InputAction("Menu", Key.Escape));

        Tap(world, Key.Escape);
        // Tap ends in the frame of the release, so a false Released shows that the window kept the
        // key from the action. The third tap finds no window left and reaches it.
        Assert.Equal((true, false, false), (lower.Active, upper.Active, menu.Released));
        Tap(world, Key.Escape);
        Assert.Equal((false, false), (lower.Active, menu.Released));
        Tap(world, Key.Escape);
        Assert.True(menu.Released);

        static SceneObject Leavable(string name)
        {
            var window = new SceneObject(name) { Components = { new UIRect { Fills = true }, new Image() } };
            // Leaves makes this button answer the key for leaving, and its click hides the window
            // that contains it.
            window.Children.Add(Element("Close", new UIRect(), new Image(), new Button { Leaves = true, onClick = { () => window.SetActive(false) } }));
            return window;
        }
    }

    [Fact]
    public void Steady_frames_of_a_full_screen_allocate_nothing()
    {
        var elements = Enumerable.Range(0, 100).Select(i => new SceneObject("Row")
        {
            Components = { new UIRect { AnchoredPosition = new(i * 10 - 500, 0) }, new Image(), new Button() },
            Children = { Element("Text", new Label { Text = $"Row {i}" }) },
        }).ToArray();
        var world = TestWorld.With(Screen(0, elements));
        var frame = new Frame();
        // The first run warms up buffers and layout, so the measurement covers steady frames that
        // each step and compose.
        Run(10);
        Assert.Equal(0, Garbage.Of(() => Run(10)));

        void Run(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                world.Step(TestWorld.Frame);
                world.Compose(frame);
            }
        }
    }

    sealed class TintReader : Graphic
    {
        public Color Tint { get; private set; }

        /// <summary>
        /// Draws nothing and keeps the tint in force at its turn, which reveals what earlier
        /// elements left behind.
        /// </summary>
        protected internal override void Draw(QuadBatch quads) => Tint = quads.Tint;
    }

    static SceneObject Camera()
    {
        var camera = Element("Camera", new Camera());
        // The type needs its namespace here because the name Camera alone means this method.
        camera.Transform.LocalPosition = new Vector3(0, 0, -Engine.Camera.UsualDistance);
        return camera;
    }

    static SceneObject Screen(int order, params SceneObject[] elements) =>
        new($"Canvas {order}") { Components = { new Canvas { Order = order } }, Children = { elements } };

    static SceneObject Element(string name, params Component[] components) => new(name) { Components = { components } };

    /// <summary>
    /// The inner braces add the action to the listeners of the button's existing event; they do not
    /// replace the event.
    /// </summary>
    static SceneObject ButtonThat(string name, Action onClick, float x = 0) =>
        Element(name, new UIRect { AnchoredPosition = new(x, 0) }, new Image(), new Button { onClick = { onClick } });

    /// <summary>
    /// Gives the place on the shared canvas plane, not the offset from the anchor, rounded so that
    /// small float errors do not matter.
    /// </summary>
    static (int X, int Y) Place(UIRect element) =>
        ((int)MathF.Round(element.Transform.Position.X), (int)MathF.Round(element.Transform.Position.Y));

    /// <summary>
    /// Takes units from the middle and turns them into pixels: 150 becomes 150 * 720 / 1080 = 100.
    /// This holds for a screen of s_screen's size, so a test that changes ScreenSize needs its own
    /// conversion. The step before the tap lets the interface notice what is under the pointer.
    /// </summary>
    static void Click(World world, Vector2 place)
    {
        world.Input.MovePointer(s_screen / 2 + place * s_screen.Y / 1080);
        world.Step(TestWorld.Frame);
        Tap(world, Key.MouseLeft);
    }

    /// <summary>
    /// Press and release get a frame each, unlike Input.Tap, which steps nothing. On return the
    /// world is in the frame of the release, which the checks of Released depend on.
    /// </summary>
    static void Tap(World world, Key key)
    {
        world.Input.Press(key);
        world.Step(TestWorld.Frame);
        world.Input.Release(key);
        world.Step(TestWorld.Frame);
    }
}
