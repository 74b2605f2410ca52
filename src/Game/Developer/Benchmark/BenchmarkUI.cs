/*
 * Drives the speed test's screen. On the first run it connects the quality drop-down, the tester
 * and the start button, and every frame it refreshes the two readings. A click starts the test and
 * two tweens that imitate its progress. The result returns through the tester's event into the
 * drop-down.
 */
using System.Globalization;

namespace Fenholt.Developer;

/// <summary>Starts the speed test on request, and shows each quality level under its load.</summary>
public sealed class BenchmarkUI : Component
{
    /// <summary>
    /// Slightly longer than the 5 seconds for which the tester runs. The bar follows its own clock,
    /// so it does not wait when the tester restarts after a long frame.
    /// </summary>
    const float TestTime = 5.2f;

    public required FPSTester tester;
    public required QualityController quality;
    public required DropDown qualityPreset;
    public required Label currentQuality, progressProcenti, averageFPSUpdated, buttonText;
    public required Slider progressBar;
    public required Button startTest;

    protected override void OnFirstRun()
    {
        qualityPreset.Show(quality.qlevel);
        qualityPreset.onValueChanged.AddListener(quality.Change);
        tester.onLevelFound += level => qualityPreset.Value = level;
        startTest.onClick.AddListener(StartTest);
    }

    protected override void OnFrame()
    {
        currentQuality.Phrase = Phrase.Of("benchmark.quality", ("quality", Phrase.Of($"settings.quality.{quality.qlevel}")));
        // The rate of one frame, cut to a whole number: 0.016 seconds gives 62. A delta of zero is
        // skipped, because it cannot be divided by.
        if (World.Time.UnscaledDelta > 0) averageFPSUpdated.Phrase = ((int)(1 / World.Time.UnscaledDelta)).ToString(CultureInfo.InvariantCulture);
    }

    void StartTest()
    {
        World.Tweens.Run(this, 0, 1, TestTime, share => progressBar.Value = share);
        World.Tweens.Run(this, 0, 100, TestTime, percent => progressProcenti.Phrase = $"{(int)percent}%");
        buttonText.Phrase = Phrase.Of("benchmark.reload");
        tester.StartTest();
        // From now on the same button reloads the scene, so a test can only be repeated from a
        // fresh scene.
        startTest.onClick.RemoveAllListeners();
        startTest.onClick.AddListener(() => World.Scenes.Load(Object.Scene!.Name));
    }
}
