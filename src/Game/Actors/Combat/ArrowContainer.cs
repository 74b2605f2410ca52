namespace Fenholt.Actors;

/// <summary>The arrows that all archers shoot: plain ones, or fire arrows once they are chosen.</summary>
public sealed class ArrowContainer(Template plain, Template fire)
{
    public IReadOnlyList<Template> arrows { get; } = [plain, fire];
    public Template CurrentArrow { get; private set; } = plain;

    /// <summary>A factor on what the weapon does with them.</summary>
    public float DamageFactor { get; private set; } = 1;

    public void ChangeToFireArrows() => CurrentArrow = arrows[1];
    public void MultiplyDamage(float factor) => DamageFactor *= factor;
    public void ArrowsToDefault() => (CurrentArrow, DamageFactor) = (arrows[0], 1);
}
