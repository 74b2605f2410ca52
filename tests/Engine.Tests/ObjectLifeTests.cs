/*
 * Checks the order in which scene objects and their components are created, enabled, run, disabled
 * and destroyed, and what happens when a callback changes the tree in the middle of that. Objects
 * are handed to TestWorld.With, which has run a frame by the time it returns, so many tests assert
 * right after it. Witness components append their callbacks to the shared _diary as a name and an
 * event, while Doing components run a delegate inside a chosen callback. xUnit builds a new
 * instance for each test, so the diary starts empty.
 */
using System.Numerics;

namespace Fenholt.Engine.Tests;

public class ObjectLifeTests
{
    readonly List<string> _diary = [];

    [Fact]
    public void Everything_is_created_before_anything_is_enabled()
    {
        var world = TestWorld.With(
            new SceneObject("a")
            {
                Components = { new Witness(_diary, "a") },
                Children = { new SceneObject("b") { Components = { new Witness(_diary, "b") } } },
            },
            new SceneObject("c") { Components = { new Witness(_diary, "c") } });
        world.Dispose();

        string[] wanted =
        [
            "a created", "b created", "c created", "a enabled", "b enabled", "c enabled",
            "a first run", "b first run", "c first run", "a frame", "b frame", "c frame",
        ];
        // The phases run one after the other through the whole tree, and a child comes before the
        // next root: a, its child b, then c. Only the first twelve entries are compared, so
        // anything that Dispose adds behind them is ignored; a shorter diary makes the slice
        // throw.
        Assert.Equal(wanted, _diary[..wanted.Length]);
    }

    [Fact]
    public void A_search_during_creation_finds_active_objects_that_are_created_later()
    {
        var found = 0;
        // This search runs inside the creation of the first object, before the two later roots
        // have had their turn.
        var seeker = new Doing { Created = self => found = self.Object.Scene!.FindAll<Witness>().Count };
        SceneObject Hidden() => new("hidden") { Components = { new Witness([], "hidden") } };
        using var world = TestWorld.With(
            new SceneObject { Components = { seeker } },
            new SceneObject { Children = { Hidden() } },
            new SceneObject { Active = false, Children = { Hidden() } });
        // Two witnesses exist, but one sits below an inactive parent, so only the other counts,
        // even though both have Active left as it is by default.
        Assert.Equal(1, found);
    }

    [Fact]
    public void Children_of_an_object_that_deactivates_itself_when_created_stay_inactive()
    {
        var hidden = new SceneObject("hidden")
        {
            Components = { new Doing { Created = self => self.Object.SetActive(false) } },
            Children = { new SceneObject("child") { Components = { new Witness(_diary, "child") } } },
        };
        using var world = TestWorld.With(hidden);
        Assert.Empty(_diary);

        // No step follows, so both entries have to come from within SetActive. The parent's
        // Created hook must not run again here, or it would switch the object off once more.
        hidden.SetActive(true);
        Assert.Equal(["child created", "child enabled"], _diary);
    }

    /// <summary>
    /// Most of these change a list of children or components while it is being walked. The name is
    /// passed along only to tell the cases apart in a failure message.
    /// </summary>
    public static TheoryData<string, Action<Component>> WaysToLeave => new()
    {
        { "destroyed", self => self.Object.Destroy() },
        { "component destroyed", self => self.Destroy() },
        { "moved away", self => self.Transform.SetParent(null) },
        { "moved behind the others", self => self.Transform.SetLastSibling() },
    };

    [Theory]
    [MemberData(nameof(WaysToLeave))]
    public void A_component_that_leaves_during_activation_does_not_skip_the_others(string way, Action<Component> leave)
    {
        // The leaver sits in the first of three children. If a plain index loop lost child 0, the
        // witness would slide from 1 to 0 and the loop would go on with the empty third child,
        // skipping it. The witness beside the leaver writes to a throwaway list, since what it
        // hears depends on the way of leaving.
        SceneObject Row(string name, Component leaver) => new(name)
        {
            Active = false,
            Children =
            {
                new SceneObject { Components = { leaver, new Witness([], "") } },
                new SceneObject { Components = { new Witness(_diary, name) } },
                new SceneObject(),
            },
        };
        // One row loses its child on the way up, in Created, the other on the way down, in
        // Disabled. Both start inactive, so nothing happens until SetActive is called below.
        var (rising, falling) = (Row("rising", new Doing { Created = leave }), Row("falling", new Doing { Disabled = leave }));
        using var world = TestWorld.With(rising, falling);
        rising.SetActive(true);
        falling.SetActive(true);
        falling.SetActive(false);
        Assert.True(_diary is ["rising created", "rising enabled", "falling created", "falling enabled", "falling disabled"], way);
    }

    [Fact]
    public void An_object_that_destroys_itself_in_its_first_run_gets_no_frames()
    {
        var frames = 0;
        using var world = TestWorld.With(new SceneObject
        {
            Components = { new Doing { FirstRun = self => self.Object.Destroy(), EachFrame = _ => frames++ } },
        });
        world.Run(0.1f);
        // The object is destroyed in its first run, which comes before its first frame callback,
        // so even the frame inside With must not count.
        Assert.Equal(0, frames);
    }

    [Fact]
    public void Objects_that_join_a_destroyed_one_are_destroyed_and_its_children_cannot_leave()
    {
        SceneObject Thing(string name) => new(name) { Components = { new Witness(_diary, name) } };
        var child = Thing("child");
        // The child tries to escape to the root while its owner is being destroyed. The empty list
        // of roots at the end shows that it did not get away.
        var owner = new SceneObject { Components = { new Doing { Destroyed = _ => child.Transform.SetParent(null) } }, Children = { child } };
        using var world = TestWorld.With(owner);
        owner.Destroy();
        // The owner is already marked as destroyed here, but its callbacks are still pending, so
        // spark joins it between the two.
        var spark = world.Scenes.Active.Create(new Template("spark", () => Thing("spark")), parent: owner.Transform);
        // A step of zero length is enough to carry out the pending destruction.
        world.Step(0);
        var late = Thing("late");
        world.Scenes.Active.Add(late).Transform.SetParent(owner.Transform);
        // Clearing after SetParent drops the entries of late's creation. It also shows that
        // joining a destroyed owner does not call back at once: both expected entries come from
        // the run that follows.
        _diary.Clear();
        world.Run(0.1f);
        Assert.Equal(["late disabled", "late destroyed"], _diary);
        Assert.True(spark.IsDestroyed);
        Assert.Empty(world.Scenes.Active.Roots);
    }

    [Fact]
    public void A_disabled_component_is_created_but_gets_no_frames()
    {
        using var world = TestWorld.With(new SceneObject { Components = { new Witness(_diary, "a") { Enabled = false } } });
        Assert.Equal(["a created"], _diary);
    }

    [Fact]
    public void Objects_of_a_reused_template_are_created_once()
    {
        var (road, post) = (new SceneObject("Road"), new SceneObject("Post"));
        using var world = TestWorld.With(road, post);
        var scene = world.Scenes.Active;
        var arrow = new Template("Arrow", () => new() { Components = { new Witness(_diary, "arrow") } }) { IsReused = true };

        var first = scene.Create(arrow, Vector3.UnitX, parent: post.Transform);
        // The second call must do nothing, so the diary holds a single disabled entry. There is no
        // first run in it because no step has passed.
        first.Dismiss();
        first.Dismiss();
        Assert.Equal(["arrow created", "arrow enabled", "arrow disabled"], _diary);
        // The dismissed instance comes back with the new position and parent and is active again,
        // without a second creation.
        Assert.Same(first, scene.Create(arrow, Vector3.UnitY, parent: road.Transform));
        Assert.Equal((Vector3.UnitY, road.Transform, true), (first.Transform.Position, first.Transform.Parent, first.ActiveInHierarchy));
        // The first instance is in use at this point, so the template has to build another.
        Assert.NotSame(first, scene.Create(arrow));

        first.Dismiss();
        // The dismissed arrow was last used below the road and goes down with it, so it must not
        // be handed out again.
        road.Destroy();
        Assert.NotSame(first, scene.Create(arrow));

        var mark = new Template("Mark", static () => new() { Components = { new BoxCollider() } }) { IsReused = true };
        Assert.Equal(0, Garbage.Of(() => scene.Create(mark).Dismiss()));
    }

    [Fact]
    public void A_delayed_dismissal_does_not_affect_the_next_use_of_an_object()
    {
        using var world = TestWorld.With();
        var scene = world.Scenes.Active;
        var arrow = new Template("Arrow", static () => new()) { IsReused = true };
        var shot = scene.Create(arrow);
        // This leaves a dismissal pending for one second, while the next call ends the use at
        // once.
        shot.Dismiss(1);
        shot.Dismiss();

        Assert.Same(shot, scene.Create(arrow));
        // The pending second runs out during the second use of the same object, which has to stay
        // active. The later pair of calls shows that a delay still works when the use has not
        // changed.
        world.Run(1.5f);
        Assert.True(shot.Active);
        shot.Dismiss(1);
        world.Run(1.5f);
        Assert.False(shot.Active);
    }

    [Fact]
    public void Destroying_all_children_and_adding_two_leaves_the_two()
    {
        var reel = new SceneObject("reel") { Children = { new SceneObject("old 1"), new SceneObject("old 2") } };
        using var world = TestWorld.With(reel);

        // Destroy takes a child out of the list at once, so the loop walks a copy. No step runs
        // before the count, which must be 2 and not 4.
        foreach (var child in reel.Children.ToArray()) child.Destroy();
        reel.Children.Add(new SceneObject("new 1"));
        reel.Children.Add(new SceneObject("new 2"));

        Assert.Equal(2, reel.Transform.ChildCount);
        Assert.Equal("new 1", reel.Children[0].Name);
    }

    [Fact]
    public void A_destroyed_object_is_gone_at_once_but_its_callbacks_run_at_the_end_of_the_frame()
    {
        var target = new SceneObject("target") { Components = { new Witness(_diary, "target") } };
        // Starts as true so that the test fails if the callback never runs.
        var seen = true;
        using var world = TestWorld.With(new SceneObject { Components = { new Doing { EachFrame = self =>
        {
            target.Destroy();
            seen = self.World.Scenes.Find<Witness>() is not null;
            // Callbacks made inside Destroy would be wiped here, so the two expected entries can
            // only come later in the frame. A second frame in With would clear them too.
            _diary.Clear();
        } } } }, target);

        Assert.False(seen);
        Assert.False(target.Alive());
        Assert.Equal(["target disabled", "target destroyed"], _diary);
    }

    [Fact]
    public void A_failing_callback_does_not_stop_the_others()
    {
        // The throwing object comes first, so b is reached only if the exception is caught for
        // each callback.
        using var world = TestWorld.With(
            new SceneObject { Components = { new Doing { EachFrame = _ => throw new InvalidOperationException("broken") } } },
            new SceneObject { Components = { new Witness(_diary, "b") } });
        Assert.Contains("b frame", _diary);
    }

    [Fact]
    public void An_object_keeps_its_world_pose_below_a_new_parent_even_if_that_is_mirrored()
    {
        var mirrored = new SceneObject { Position = new Vector3(5, 0, 0), Scale = new Vector3(-1, 1, 1), Angle = 30 };
        var arrow = new SceneObject { Position = new Vector3(1, 2, 0), Angle = 45 };
        // The angle alone would not reveal a flipped arrow, so a point off its centre is compared
        // as well, taken before the parent changes.
        var nose = arrow.Transform.PointToWorld(Vector3.UnitX);
        arrow.Transform.SetParent(mirrored.Transform);

        Assert.Equal(45, arrow.Transform.Angle, 3);
        Assert.True(Vector3.Distance(nose, arrow.Transform.PointToWorld(Vector3.UnitX)) < 1e-4f);
    }

    [Fact]
    public void An_object_that_is_deactivated_during_a_frame_is_not_called_in_it()
    {
        var later = new SceneObject { Components = { new Witness(_diary, "later") } };
        // The deactivating object stands before the other, so its callback runs first in the same
        // frame.
        using var world = TestWorld.With(new SceneObject { Components = { new Doing { EachFrame = _ => later.SetActive(false) } } }, later);
        Assert.DoesNotContain("later frame", _diary);
    }
}
