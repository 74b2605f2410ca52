/*
 * Turns tables of clips into test scenes, one page for each entry of Pages. Page collects the
 * clips of a table by reflection, picks a grid that fits a 16:9 view, places the camera and fills
 * the grid. Each clip takes one row of a block, with the moving figure from Playing first and the
 * frozen ones from Still to its right. When a table gets too long for one block, further blocks
 * stand beside it.
 */
namespace Fenholt.Scenes;

/// <summary>Test pages for animations. Each row shows a clip, first in motion and then at several moments.</summary>
public static class ClipGallery
{
    const int Moments = 8;
    /// <summary>
    /// One column for the moving figure and eight for the moments, so a block is nine cells wide.
    /// </summary>
    const int Columns = Moments + 1;
    const float ViewDegrees = 20;

    public static IReadOnlyList<SceneDefinition> Pages { get; } =
    [
        Page("clips-pig", "figures/pig+figures/woodcutter", typeof(PigClips), new Vector2(4.6f, 4.2f)),
        Page("clips-shield", "figures/pig+figures/shield-carrier", typeof(ShieldClips), new Vector2(4.6f, 4.2f)),
        Page("clips-crossbow", "figures/pig+figures/crossbowman", typeof(CrossbowClips), new Vector2(4.6f, 4.2f)),
        Page("clips-flame", "figures/pig+figures/flamethrower", typeof(FlameClips), new Vector2(4.6f, 4.2f)),
        Page("clips-monk", "figures/pig+figures/monk", typeof(MonkClips), new Vector2(4.6f, 4.6f)),
        Page("clips-drum", "figures/pig+figures/drummer", typeof(DrumClips), new Vector2(4.6f, 4.6f)),
        Page("clips-engineer", "figures/pig+figures/engineer", typeof(EngineerClips), new Vector2(4.6f, 4.6f)),
        Page("clips-farm", "figures/pig+figures/farm-worker", typeof(FarmClips), new Vector2(4.6f, 4.6f)),
        Page("clips-hero", "figures/hero", typeof(PigClips), new Vector2(4.6f, 4.2f)),
        Page("clips-zombie", "figures/zombie", typeof(ZombieClips), new Vector2(5, 4.4f)),
        Page("clips-juggernaut", "figures/juggernaut", typeof(JuggernautClips), new Vector2(7, 6.6f)),
        Page("clips-vampire", "figures/vampire", typeof(VampireClips), new Vector2(5.4f, 4.6f)),
        Page("clips-bat", "figures/bat", typeof(BatClips), new Vector2(4.4f, 3.4f)),
        Page("clips-spider", "figures/zombie-spider", typeof(SpiderClips), new Vector2(5.4f, 4)),
        Page("clips-spider-mother", "figures/spider-mother", typeof(SpiderMotherClips), new Vector2(7.4f, 5.4f)),
        Page("clips-mini-spider", "figures/mini-spider", typeof(MiniSpiderClips), new Vector2(2.8f, 1.8f)),
        Page("clips-explode-spider", "figures/explode-spider", typeof(ExplodeSpiderClips), new Vector2(4, 3)),
    ];

    /// <summary>
    /// GetFields returns only public fields, so a private constant such as Size stays out.
    /// GetValue(null) works because the tables hold static fields, and OfType drops whatever is not
    /// a Clip. A new public clip appears on its page without further work.
    /// </summary>
    public static IEnumerable<Clip> ClipsOf(Type table) =>
        table.GetFields().Select(static field => field.GetValue(null)).OfType<Clip>();

    /// <summary>
    /// The cell is the space for one figure in world units, so it has to grow with the figure: 2.8
    /// by 1.8 for the mini spider, but 7 by 6.6 for the juggernaut.
    /// </summary>
    static SceneDefinition Page(string name, string figure, Type table, Vector2 cell) => new(name, scene =>
    {
        // At least one clip is needed: with none, the range below is empty and MinBy throws.
        var clips = ClipsOf(table).ToArray();
        // Chooses the number of blocks that shows the figures as large as possible on a wide screen.
        var blocks = Enumerable.Range(1, clips.Length).MinBy(blocks => ViewOf(SizeOf(blocks)));
        // Take 20 clips in cells of 4.6 by 4.2. One block needs a view 84 high, two need 46.6
        // because of their width, and three need 69.9. Two blocks win, with 10 rows each.
        var (rows, size) = (RowsOf(blocks), SizeOf(blocks));
        // Half the visible height divided by the tangent of half the angle. Vector2.One leaves a
        // margin of half a unit on each side. A grid of 39.6 by 17 gives a view 22.8 high and a
        // distance of about 64.8.
        var distance = ViewOf(size + Vector2.One) / 2 / MathF.Tan(ViewDegrees / 2 * MathF.PI / 180);
        // Looks at the middle of the grid. The first column is centred on x = 0, hence the half
        // cell taken off; the first row stands on y = 0 and reaches up to cell.Y.
        scene.Add(new SceneObject("Camera")
        {
            Position = new((size.X - cell.X) / 2, cell.Y - size.Y / 2, -distance),
            Components = { new Camera { FieldOfView = ViewDegrees, Background = Color.Hex("#9dbb8f") } },
        });
        for (var i = 0; i < clips.Length; i++)
        {
            // The integer division gives the block and the remainder gives the row. With 10 rows,
            // clip 13 stands in block 1, row 3.
            var start = new Vector3(i / rows * Columns * cell.X, -(i % rows) * cell.Y, 0);
            scene.Add(Playing(figure, clips[i], start));
            // Shares run from 0 to 0.875, so the very end of a clip is not shown. The cast comes
            // before the division, which would otherwise give 0 for every moment.
            for (var moment = 0; moment < Moments; moment++)
                scene.Add(Still(figure, clips[i], (float)moment / Moments, start + new Vector3((moment + 1) * cell.X, 0, 0)));
            scene.Add(new SceneObject("Label")
            {
                Position = start + new Vector3(0, cell.Y - 0.6f, 0),
                Components = { new WorldText { Text = clips[i].Name } },
            });
        }

        // Rounds up, so the last block may be shorter: 20 clips in 3 blocks make 7 rows, and the
        // last block holds 6.
        int RowsOf(int blocks) => (clips.Length + blocks - 1) / blocks;
        Vector2 SizeOf(int blocks) => cell * new Vector2(blocks * Columns, RowsOf(blocks));
    });

    /// <summary>The height of the visible area.</summary>
    static float ViewOf(Vector2 size) => MathF.Max(size.Y, size.X * 9 / 16);

    /// <summary>
    /// The state leads back to itself without a fade, so clips made with loops: false also repeat
    /// here.
    /// </summary>
    static SceneObject Playing(string figure, Clip clip, Vector3 position) => new(clip.Name)
    {
        Position = position,
        Components =
        {
            new Rig { Figure = figure }, new AnimationPreview { showCaseClip = clip },
            new Animator { Controller = new() { States = { new AnimatorState(clip.Name, clip).Then(clip.Name, fade: 0) } } },
        },
    };

    static SceneObject Still(string figure, Clip clip, float share, Vector3 position)
    {
        // Speed 0 holds the figure at the share that Play sets, so this state needs no successor.
        var animator = new Animator { Speed = 0, Controller = new() { States = { new AnimatorState(clip.Name, clip) } } };
        animator.Play(clip.Name, normalizedTime: share);
        return new SceneObject(clip.Name) { Position = position, Components = { new Rig { Figure = figure }, animator } };
    }
}
