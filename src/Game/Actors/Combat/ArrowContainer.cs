namespace Fenholt.Actors;

/// <summary>The kind of arrow that all archers use: normal ones, or fire arrows after the upgrade.</summary>
public sealed class ArrowContainer(Template plain, Template fire)
{
    public IReadOnlyList<Template> arrows { get; } = [plain, fire];
    public Template CurrentArrow { get; private set; } = plain;

    /// <summary>Multiplies the damage of the weapon.</summary>
    public float DamageFactor { get; private set; } = 1;

    public void ChangeToFireArrows() => CurrentArrow = arrows[1];
    public void MultiplyDamage(float factor) => DamageFactor *= factor;
    public void ArrowsToDefault() => (CurrentArrow, DamageFactor) = (arrows[0], 1);
}
