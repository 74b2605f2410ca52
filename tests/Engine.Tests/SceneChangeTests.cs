namespace Fenholt.Engine.Tests;

public class SceneChangeTests
{
    [Fact]
    public void Objects_made_in_a_scenes_first_frame_live_on_and_its_end_is_told_once()
    {
        var diary = new List<string>();
        SceneDefinition Page(string name) => new(name, scene =>
        {
            scene.Ended += () => diary.Add($"{name} ended");
            scene.Add(new SceneObject { Components = { new Doing { FirstRun = self => self.Object.Scene!.Add(new SceneObject("made")) } } });
        });
        using var world = new World(new WorldOptions { Scenes = [Page("menu"), Page("meta"), Page("level")] });
        world.Scenes.Loaded += (scene, _) => diary.Add($"{scene} loaded");
        world.Scenes.Unloaded += scene => diary.Add($"{scene} unloaded");

        foreach (var name in new[] { "menu", "meta", "level" })
        {
            var loading = world.Scenes.Load(name);
            world.Step(0);
            Assert.True(loading.IsDone);
            Assert.Contains(loading.Scene!.Roots, root => root.Name == "made");
        }

        Assert.Equal(["menu loaded", "menu ended", "menu unloaded", "meta loaded", "meta ended", "meta unloaded", "level loaded"], diary);
    }

    [Fact]
    public void Held_back_a_scene_waits_at_nine_tenths()
    {
        using var world = new World(new WorldOptions { Scenes = [new SceneDefinition("level", _ => { })] });
        var loading = world.Scenes.Load("level");
        loading.AllowActivation = false;
        world.Step(0);
        Assert.Equal((0.9f, false), (loading.Progress, loading.IsDone));

        loading.AllowActivation = true;
        world.Step(0);
        Assert.True(loading.IsDone);
        Assert.Same(loading.Scene, world.Scenes.Active);
    }

    [Fact]
    public void A_scene_that_cannot_be_built_gives_way_to_the_fallback()
    {
        using var world = new World(new WorldOptions
        {
            Scenes = [new SceneDefinition("menu", _ => { }), new SceneDefinition("broken", _ => throw new IOException("no art"))],
        });
        world.Scenes.Fallback = "menu";
        world.Scenes.Load("broken");
        world.Step(0);
        world.Step(0);
        Assert.Equal("menu", world.Scenes.Active.Name);
    }

    [Fact]
    public void A_lasting_object_outlives_its_scene()
    {
        var music = new SceneObject("music") { Components = { new Doing { Created = self => self.Object.KeepAcrossScenes() } } };
        using var world = new World(new WorldOptions { Scenes = [new SceneDefinition("boot", scene => scene.Add(music)), new SceneDefinition("menu", _ => { })] });
        world.Scenes.Load("boot");
        world.Step(0);
        world.Scenes.Load("menu");
        world.Step(0);
        Assert.True(music.Alive());
        Assert.True(music.ActiveInHierarchy);
    }
}
