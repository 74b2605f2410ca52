namespace Fenholt.Effects;

/// <summary>
/// The one place that tells how much the picture shows on this computer. Glow, grade, rims and fine detail follow at once,
/// in the open scene and in all that come after it.
/// </summary>
public sealed class QualityController : Component
{
    /// <summary>An index of <see cref="Drawing.QualityLevels"/>.</summary>
    public int qlevel { get; private set; } = Drawing.QualityLevels.Count - 1;

    protected override void OnFirstRun() => UpdateQuality();

    public void Change(int level)
    {
        qlevel = Math.Clamp(level, 0, Drawing.QualityLevels.Count - 1);
        UpdateQuality();
    }

    public void UpdateQuality() => World.Drawing.Quality = qlevel;
}
