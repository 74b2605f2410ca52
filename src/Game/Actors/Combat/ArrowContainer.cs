namespace Fenholt.Actors;

/// <summary>The arrows that all archers shoot: plain ones, or fire arrows once they are chosen.</summary>
public sealed class ArrowContainer(Template plain, Template fire)
{
    public IReadOnlyList<Template> arrows { get; } = [plain, fire];
    public Template currentArrow { get; private set; } = plain;
    public Template CurrentArrow => currentArrow;

    /// <summary>A factor on what the weapon does with them.</summary>
    public float DamageFactor { get; private set; } = 1;

    public void ChangeToFireArrows() => currentArrow = arrows[1];
    public void MultiplyDamage(float factor) => DamageFactor *= factor;
    public void ArrowsToDefault() => (currentArrow, DamageFactor) = (arrows[0], 1);
}
