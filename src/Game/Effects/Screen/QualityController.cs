namespace Fenholt.Effects;

/// <summary>
/// Sets the quality of the picture on this computer. Bloom, colour grading, rims and fine detail change at once, in this scene and
/// all later ones.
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
