namespace Fenholt.Buildings;

/// <summary>The arrows that all archers shoot: plain ones, or fire arrows once they are bought.</summary>
public sealed class ArrowContainer(Template plain, Template fire)
{
    public IReadOnlyList<Template> arrows { get; } = [plain, fire];
    public Template currentArrow { get; private set; } = plain;
    public Template CurrentArrow => currentArrow;

    public void ChangeToFireArrows() => currentArrow = arrows[1];
    public void ArrowsToDefault() => currentArrow = arrows[0];
}
