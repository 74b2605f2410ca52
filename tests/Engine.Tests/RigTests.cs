/*
 * Tests a Rig that is built from SVG drawings: how its parts move, which of them are shown, and
 * whether steady frames allocate memory. The constructor writes a figure and an extra drawing to a
 * temporary folder, then loads a scene with a doll whose animator plays one clip and whose child
 * object is linked to the part "tool". One step opens the scene, so each test starts with the clip
 * already applied.
 */
using System.Numerics;

namespace Fenholt.Engine.Tests;

public sealed class RigTests : IDisposable
{
    /// <summary>
    /// The pivots form a chain from body to arm to tool, and a group may name a parent that comes
    /// later in the text. A hundred drawing units make one world unit with y pointing up, so the
    /// arm's pivot "0 -150" lies at (0, 1.5).
    /// </summary>
    const string Doll = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="-100 -200 200 200">
          <g id="tool" data-parent="arm" data-pivot="0 -50"><path d="M-9 -50h60v9h-60z"/></g>
          <g id="arm" data-parent="body" data-pivot="0 -150"><path d="M-9 -150h18v100h-18z"/></g>
          <g id="body" data-pivot="0 -50"><path d="M-20 -150h40v150h-40z"/></g>
          <g id="head" data-parent="body" data-pivot="0 -150"><path d="M-20 -190h40v40h-40z"/></g>
        </svg>
        """;

    const string Wounds = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="-100 -200 200 200" data-dresses="doll.svg">
          <g id="stump" data-parent="body" data-pivot="0 -150"><path d="M-20 -160h40v10h-40z"/></g>
        </svg>
        """;

    /// <summary>
    /// Both keys hold the arm at -90, so the pose is the same at whatever time a test looks at it.
    /// </summary>
    static readonly Clip s_raise = new("Raise", 1) { { "arm", (0, -90, 0, 0), (1, -90, 0, 0) }, { 0.5, "up" } };

    readonly string _folder = Directory.CreateTempSubdirectory("rig").FullName;
    readonly SceneObject _hand = new("Hand") { Components = { new PartLink { Part = "tool" } } };
    readonly Rig _rig = new()
    {
        Figure = "doll",
        Extras = ["wounds"],
        Looks = { { "Body", "Normal", "" }, { "Body", "Blew", "stump -head" } },
    };
    readonly World _world;

    public RigTests()
    {
        File.WriteAllText(Path.Combine(_folder, "doll.svg"), Doll);
        File.WriteAllText(Path.Combine(_folder, "wounds.svg"), Wounds);
        var animator = new Animator { Controller = new AnimatorController { States = { new AnimatorState("Raise", s_raise) } } };
        var doll = new SceneObject("Doll") { Components = { _rig, animator }, Children = { _hand } };
        _world = new World(new WorldOptions
        {
            Art = new ArtLibrary(new ArtOptions { Folder = _folder, Scale = 0.1f }, new Atlas()),
            Scenes = [new SceneDefinition("Test", scene => scene.Add(doll))],
        });
        _world.Scenes.Load("Test");
        _world.Step(TestWorld.Frame);
    }

    [Fact]
    public void Objects_follow_a_part_that_is_moved_by_clips_code_and_mirroring()
    {
        // The tool's pivot hangs 1 below the arm's pivot at (0, 1.5). The clip's quarter turn
        // swings it to the side, to (1, 1.5).
        AssertNear(new Vector3(1, 1.5f, 0), _hand.Transform.Position);

        _rig["body"].Angle = 180;
        _rig.Transform.LocalScale = new Vector3(-1, 1, 1);
        _world.Step(TestWorld.Frame);
        // Half a turn about the body's pivot (0, 0.5) takes (1, 1.5) to (-1, -0.5), and mirroring
        // then flips x to 1.
        AssertNear(new Vector3(1, -0.5f, 0), _hand.Transform.Position);
    }

    [Fact]
    public void A_look_shows_and_hides_parts_but_code_overrides_it()
    {
        Assert.Equal(["arm", "body", "head", "tool"], Shown());
        _rig.SetLook("Body", "Blew");
        // The look "stump -head" adds the named part and hides the one with the minus. The stump
        // comes from the extra drawing and stays hidden until a look asks for it.
        Assert.Equal(["arm", "body", "stump", "tool"], Shown());
        Assert.Equal("Blew", _rig.LookOf("Body"));

        _rig["tool"].Visible = false;
        _rig.SetLook("Body", "Normal");
        // The head returns with the normal look, but the tool stays away because code has hidden
        // it.
        Assert.Equal(["arm", "body", "head"], Shown());
    }

    [Fact]
    public void Steady_frames_allocate_nothing()
    {
        var frame = new Frame();
        // The first 200 frames let buffers grow and code warm up, so that the measured ones show
        // the steady state. The frame object is reused for the same reason.
        Play(200);
        Assert.Equal(0, Garbage.Of(() => Play(200)));
        Assert.Equal(4, frame.Quads.Count);

        void Play(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                _world.Step(TestWorld.Frame);
                _world.Compose(frame);
            }
        }
    }

    public void Dispose()
    {
        // The world goes first, so that it is closed before the folder with its drawings
        // disappears.
        _world.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    IEnumerable<string> Shown() => _rig.Parts.Where(part => part.IsShown).Select(part => part.Name).Order();

    static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 1e-4f, $"{actual} is not {expected}");
}
