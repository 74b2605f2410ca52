/*
 * Tests how swipes and tabs change the view in MetaInterfaceView. Open builds a small world with
 * four tabs, their views and glows, and Swipe moves the pointer through it frame by frame. The
 * tests then read which view is active, which Shown finds by its index. The lists of buttons,
 * views and glows must keep the same order, since an index stands for one tab in each of them.
 */
using Vector2 = System.Numerics.Vector2;

namespace Fenholt.Tests;

public class MetaViewTests
{
    /// <summary>
    /// The expected indices in the tests rest on this count and on tab 1 being hidden.
    /// </summary>
    const int Tabs = 4;

    /// <summary>The second tab is hidden, and the last one is selected at first.</summary>
    [Theory]
    [InlineData(200, 0, 2)]
    [InlineData(-200, 0, 0)]
    [InlineData(150, 0, 3)]
    [InlineData(200, 200, 3)]
    public void A_swipe_opens_the_next_view_in_its_direction(float x, float y, int chosen)
    {
        var (world, view) = Open();
        Assert.Equal(3, Shown(view));
        // From tab 3 a swipe of 200 to the right opens 2, and one to the left wraps round to 0. A
        // way of 150 is too short, and one that goes as far up as sideways is no swipe, so both
        // leave 3 open.
        Swipe(world, new(1000, 300), new(x, y));
        Assert.Equal((chosen, chosen), (view.currentButton, Shown(view)));
        // The button of the open tab is the one that cannot be pressed.
        Assert.Equal([chosen], view.buttons.Select((button, i) => (button, i)).Where(tab => !tab.button.Interactable).Select(tab => tab.i));
    }

    [Fact]
    public void Swipes_skip_hidden_tabs_and_must_start_in_the_right_half()
    {
        var (world, view) = Open();
        // Two swipes lead from 3 to 2 and then past the hidden 1 to 0, and a third wraps round to
        // 3.
        Swipe(world, new(1000, 300), new(200, 0));
        Swipe(world, new(1000, 300), new(200, 0));
        Assert.Equal(0, Shown(view));
        Swipe(world, new(1000, 300), new(200, 0));
        Assert.Equal(3, Shown(view));
        // Starts at 600, left of the middle of the 1280 wide screen at 640, so even a way of 400
        // changes nothing.
        Swipe(world, new(600, 300), new(400, 0));
        Assert.Equal(3, Shown(view));
    }

    /// <summary>
    /// Gives the first active view, or -1 if none is active.
    /// </summary>
    static int Shown(MetaInterfaceView view) => view.interfaces.FindIndex(static shown => shown.Active);

    static void Swipe(World world, Vector2 from, Vector2 way)
    {
        world.Input.MovePointer(from);
        world.Input.Press(Key.MouseLeft);
        // A frame has to pass between press and move, so that the swipe is seen to start at the
        // first point. The frames after the release give the view time to change.
        world.Step(0.02f);
        world.Input.MovePointer(from + way);
        world.Input.Release(Key.MouseLeft);
        for (var frame = 0; frame < 20; frame++) world.Step(0.02f);
    }

    static (World, MetaInterfaceView) Open()
    {
        var view = new MetaInterfaceView { swipeManager = new SwipeManager() };
        var world = new World(new WorldOptions
        {
            Language = English.Language,
            Scenes =
            [
                new SceneDefinition("Meta", scene =>
                {
                    var root = new SceneObject("Meta") { Components = { new Canvas(), new HitArea(), view, view.swipeManager } };
                    for (var i = 0; i < Tabs; i++)
                    {
                        var (tab, shown, glow) = (new SceneObject("Tab"), new SceneObject("View") { Active = false }, new SceneObject("Glow"));
                        var button = tab.Add(new Button());
                        button.onClick.Add(() => view.ButtonClicked(button));
                        tab.Add(new Image());
                        // Tab 1 is hidden, but still takes its place in the lists, so the indices
                        // of the later tabs do not shift.
                        tab.Active = i != 1;
                        view.buttons.Add(button);
                        view.interfaces.Add(shown);
                        view.glows.Add(glow.Add(new UIRect()));
                        root.Children.Add([tab, shown, glow]);
                    }
                    scene.Add(root);
                }),
            ],
        });
        // Set before the scene loads, because the start points of the swipes are meant for this
        // width.
        world.Drawing.ScreenSize = new(1280, 720);
        world.Scenes.Load("Meta");
        for (var frame = 0; frame < 10; frame++) world.Step(0.02f);
        return (world, view);
    }
}
