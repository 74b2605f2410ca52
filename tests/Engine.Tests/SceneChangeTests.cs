/*
 * Tests how a world opens, prepares, replaces and unloads scenes. Load, Unload and Expect only
 * make a request; the change itself happens inside World.Step, so the tests step the world and
 * then look at the returned operation, the open scenes or a diary of events. Most steps last 0
 * seconds, because opening a scene needs a frame but no time. Small components at the end supply a
 * service, its installer, its user and an installer that fails.
 */
namespace Fenholt.Engine.Tests;

public class SceneChangeTests
{
    [Fact]
    public void Objects_created_in_the_first_frame_of_a_scene_stay_and_its_end_is_reported_once()
    {
        var diary = new List<string>();
        SceneDefinition Page(string name) => new(name, scene =>
        {
            scene.Ended += () => diary.Add($"{name} ended");
            // The object is added from a first-run callback, within the very step that opens the
            // scene. It must end up in the new scene and not be swept away with the old one.
            scene.Add(new SceneObject { Components = { new Doing { FirstRun = self => self.Object.Scene!.Add(new SceneObject("made")) } } });
        });
        using var world = new World(new WorldOptions { Scenes = [Page("menu"), Page("meta"), Page("level")] });
        world.Scenes.Loaded += (scene, _) => diary.Add($"{scene} loaded");

        foreach (var name in new[] { "menu", "meta", "level" })
        {
            var loading = world.Scenes.Load(name);
            world.Step(0);
            Assert.True(loading.IsDone);
            Assert.Contains(loading.Scene!.Roots, root => root.Name == "made");
        }

        // The old scene reports its end before the next one is reported as loaded. "level" has no
        // end here, since the world is disposed of only after this check.
        Assert.Equal(["menu loaded", "menu ended", "meta loaded", "meta ended", "level loaded"], diary);
    }

    [Fact]
    public void A_scene_that_may_not_activate_yet_waits_at_90_percent()
    {
        using var world = new World(new WorldOptions { Scenes = [new SceneDefinition("level", _ => { })] });
        var loading = world.Scenes.Load("level");
        loading.AllowActivation = false;
        world.Step(0);
        // Without permission to activate, progress stops at 0.9 however often the world steps; the
        // next step after permission finishes the load.
        Assert.Equal((0.9f, false), (loading.Progress, loading.IsDone));

        loading.AllowActivation = true;
        world.Step(0);
        Assert.True(loading.IsDone);
        Assert.Same(loading.Scene, world.Scenes.Active);
    }

    [Fact]
    public void A_prepared_scene_is_only_reported_in_the_next_frame()
    {
        using var world = new World(new WorldOptions { Scenes = [new SceneDefinition("level", _ => { }) { Prepare = (_, _) => Task.CompletedTask }] });
        var loading = world.Scenes.Load("level");
        // Preparation goes on without any step, possibly on another thread, so the test waits for
        // it with a limit of ten seconds.
        Assert.True(SpinWait.SpinUntil(() => !world.Scenes.IsPreparing, TimeSpan.FromSeconds(10)));
        // Even a finished preparation leaves the progress at 0 until a step picks it up, so
        // callers see changes only at frame boundaries.
        Assert.Equal(0, loading.Progress);

        world.Step(0);
        Assert.True(loading.IsDone);
    }

    [Fact]
    public void An_expected_scene_is_prepared_once_and_not_used_for_another_one()
    {
        var prepared = new List<string>();
        SceneDefinition Named(string name) => new(name, _ => { })
        {
            Prepare = (_, _) =>
            {
                // Prepare may run outside the test's thread, and List is not made for concurrent
                // writers.
                lock (prepared) prepared.Add(name);
                return Task.CompletedTask;
            },
        };
        using var world = new World(new WorldOptions { Scenes = [Named("level"), Named("map")] });
        world.Scenes.Expect("level");
        // The load takes over the preparation that Expect has begun for the same name.
        world.Scenes.Load("level");
        Assert.True(SpinWait.SpinUntil(() => !world.Scenes.IsPreparing, TimeSpan.FromSeconds(10)));
        world.Step(0);
        Assert.Equal("level", world.Scenes.Active.Name);
        world.Scenes.Expect("level");
        // The prepared "level" does not match this request, so "map" needs a preparation of its
        // own.
        world.Scenes.Load("map");
        Assert.True(SpinWait.SpinUntil(() => !world.Scenes.IsPreparing, TimeSpan.FromSeconds(10)));
        world.Step(0);
        Assert.Equal("map", world.Scenes.Active.Name);
        // This overload counts the entries equal to "map" and ignores others, such as those for
        // "level".
        Assert.Single(prepared, "map");
    }

    [Fact]
    public void Objects_created_while_a_scene_closes_are_destroyed_too()
    {
        var ghosts = 0;
        SceneObject Ghost() => new() { Components = { new Doing { EachFrame = _ => ghosts++ } } };
        // While "level" closes, its object adds a ghost to that same scene. If the ghost outlived
        // the scene, it would count up in the frames that follow.
        using var world = new World(new WorldOptions
        {
            Scenes =
            [
                new("level", scene => scene.Add(new SceneObject { Components = { new Doing { Destroyed = _ => scene.Add(Ghost()) } } })),
                new("menu", _ => { }),
            ],
        });
        world.Scenes.Load("level");
        world.Step(0);
        world.Scenes.Load("menu");
        world.Run(0.1f);
        Assert.Equal(0, ghosts);
    }

    [Fact]
    public void A_scene_can_be_unloaded_in_the_first_frame_of_another_in_spite_of_a_failing_listener()
    {
        SceneUnloading? leaving = null;
        // The callback runs while "level" is being opened, so the request to unload "menu" arrives
        // in the middle of a scene change.
        var greeting = new Doing { FirstRun = self => leaving = self.World.Scenes.Unload(self.World.Scenes.Find("menu")!) };
        using var world = new World(new WorldOptions
        {
            Scenes = [new("menu", _ => { }), new("level", scene => scene.Add(new SceneObject { Components = { greeting } }))],
        });
        // The exception of this listener must neither leave Step nor keep the scene from getting
        // its first frame.
        world.Scenes.Loaded += (_, _) => throw new InvalidOperationException("broken");
        world.Scenes.Load("menu");
        world.Step(0);
        // Additive loading keeps "menu" open, which is why the callback can find it.
        world.Scenes.Load("level", SceneMode.Additive);
        world.Step(0);
        // A request made during a frame is carried out in the next step, not in the current one.
        Assert.False(leaving!.IsDone);
        world.Step(0);
        Assert.True(leaving.IsDone);
        Assert.Equal("level", Assert.Single(world.Scenes.Open).Name);
    }

    /// <summary>
    /// A scene can break in two places: while its build function runs, or later, when its
    /// installers bind their services. The text labels the case and serves as the failure message.
    /// </summary>
    public static TheoryData<string, Action<Scene>> Breakdowns => new()
    {
        { "no art", _ => throw new IOException("no art") },
        { "its services fail", scene => scene.Add(new SceneObject { Components = { new BrokenInstaller() } }) },
    };

    [Theory]
    [MemberData(nameof(Breakdowns))]
    public void The_fallback_replaces_a_scene_that_cannot_be_opened(string why, Action<Scene> build)
    {
        using var world = new World(new WorldOptions { Scenes = [new SceneDefinition("menu", _ => { }), new SceneDefinition("broken", build)] });
        world.Scenes.Fallback = "menu";
        var loading = world.Scenes.Load("broken");
        world.Step(0);
        world.Step(0);
        // The operation of the broken scene counts as done as well as failed, so code that waits
        // for IsDone does not hang.
        Assert.True(loading is { HasFailed: true, IsDone: true }, why);
        Assert.Equal("menu", Assert.Single(world.Scenes.Open).Name);
    }

    [Fact]
    public void Services_of_the_boot_scene_are_available_in_all_later_scenes()
    {
        var music = new Music();
        // ServesAll makes the bindings of this scene reach later ones. The music object itself
        // survives the change because it asks for that in OnCreated.
        var boot = new SceneDefinition(
            "boot",
            scene => scene.Add(new SceneObject("music") { Components = { music, new MusicInstaller(music) } })) { ServesAll = true };
        var listener = new MusicUser();
        using var world = new World(new WorldOptions
        {
            Scenes = [boot, new SceneDefinition("menu", scene => scene.Add(new SceneObject { Components = { listener } }))],
        });
        world.Scenes.Load("boot");
        world.Step(0);
        world.Scenes.Load("menu");
        world.Step(0);
        Assert.Same(music, listener.Music);

        var (late, made) = (new MusicUser(), new SceneObject());
        // Injection happens on adding the component, as no step follows before the field is
        // checked.
        music.Object.Add(late);
        world.Container.Create(new Template("made", () => made));
        // Two frames are one for each step, so the step that opens a scene already runs a frame,
        // and the change of scene costs the kept object none.
        Assert.Equal((true, 2), (music.Alive(), music.Frames));
        Assert.Same(music, late.Music);
        // An object created through the container of the world lands in the active scene.
        Assert.Same(world.Scenes.Active, made.Scene);
    }

    sealed class Music : Component
    {
        public int Frames { get; private set; }
        protected override void OnCreated() => Object.KeepAcrossScenes();
        protected override void OnFrame() => Frames++;
    }

    sealed class MusicInstaller(Music music) : Installer
    {
        public override void InstallBindings() => Bindings.Bind(music);
    }

    sealed class BrokenInstaller : Installer
    {
        public override void InstallBindings() => throw new InvalidDataException("damaged");
    }

    sealed class MusicUser : Component
    {
        [Inject] public Music Music = null!;
    }
}
