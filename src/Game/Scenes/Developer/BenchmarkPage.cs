/*
 * Builds a scene with a camera, a landscape and a test that draws pigs, and a panel that shows its
 * results. The tester and the quality controller are created first, because the scene's objects
 * and the panel must hold the same two instances. The panel's widgets are plain objects until
 * BenchmarkUI ties them to those two. FirstTest uses the same load without a panel and starts by
 * itself.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>A page that measures how fast this computer draws at each quality level.</summary>
static class BenchmarkPage
{
    /// <summary>
    /// Far below zero, to put the pigs under whatever else the sky layer draws.
    /// </summary>
    const int BehindAll = -1000;

    public static SceneDefinition Scene { get; } = new(SceneNames.Benchmark, static scene =>
    {
        var (tester, quality) = (new FPSTester { m_Object = new("Test object", static () => Load(SortingLayer.Units, 0)) }, new QualityController());
        scene.Add(new("Camera")
        {
            Position = new(0, 0, -Camera.UsualDistance),
            Components = { new Camera { Background = Color.Hex("#a6d3ea") }, quality },
        });
        scene.Add(Landscape.Build(-40, 40));
        scene.Add(Stage.Thing("benchmark/finish", 6, order: -1));
        scene.Add(new("Load") { Components = { tester } });
        scene.Add(Panel(tester, quality));
    });

    /// <summary>The objects of the first test are behind the menu's sky, so that they are drawn but not visible.</summary>
    public static SceneObject FirstTest() => new("First test")
    {
        Components = { new FPSTester { m_Object = new("Test object", static () => Load(SortingLayer.Sky, BehindAll)), startsByItself = true } },
    };

    static SceneObject Load(SortingLayer layer, int order)
    {
        var load = new TesterForObject();
        // The component refers to itself, so this needs a statement of its own: an object
        // initializer cannot name the variable that it is filling.
        load.obj = load;
        return new("Test object") { Components = { new Rig { Figure = "figures/pig", Layer = layer, Order = order }, load } };
    }

    static SceneObject Panel(FPSTester tester, QualityController quality)
    {
        var (line, percent, rate) = (Line(-90, ""), Line(-330, "0%"), Line(-400, ""));
        // The position in the list makes the key, so the first level reads "settings.quality.0".
        // The texts must follow the order of Drawing.QualityLevels.
        var levels = DropDown(Row(-160, 84), Drawing.QualityLevels.Select(static (_, level) => Phrase.Of($"settings.quality.{level}")));
        var (bar, start) = (Slider(Row(-260, 60), 0, 1), Button(Row(-480, 92), Phrase.Of("benchmark.start")));
        var readout = Caption(new UIRect { Anchor = Anchors.TopRight, AnchoredPosition = new(-30, -20), Size = new(300, 100) }, "", Look.Body, TextAlign.Right);
        readout.Add(new VersionControl());
        var panel = Window(
            new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(40, 0), Size = new(560, 640) },
            Phrase.Of("benchmark.title"),
            line,
            levels,
            bar,
            percent,
            rate,
            start);
        panel.Add(new BenchmarkUI
        {
            tester = tester, quality = quality, qualityPreset = levels.Require<DropDown>(), currentQuality = line.Require<Label>(),
            progressBar = bar.Require<Slider>(),
            progressProcenti = percent.Require<Label>(), averageFPSUpdated = rate.Require<Label>(), startTest = start.Require<Button>(),
            buttonText = start.GetBelow<Label>()!,
        });
        return Screen("Benchmark", ScreenOrder.Menu, panel, readout);
    }

    /// <summary>
    /// Offsets count from the window's top, so lower rows have smaller y. A width of 440 in a
    /// window of 560 leaves 60 at each side.
    /// </summary>
    static UIRect Row(float y, float height) => new() { Anchor = Anchors.Top, AnchoredPosition = new(0, y), Size = new(440, height) };
    static SceneObject Line(float y, Phrase text) => Text(Row(y, 56), text, Look.Body, TextAlign.Center);
}
