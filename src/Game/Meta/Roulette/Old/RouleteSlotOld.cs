namespace Fenholt.Meta;

/// <summary>A reel of the older wheel.</summary>
/// <param name="Slot">The frame around it.</param>
/// <param name="Mask">The moving part, which contains the icons.</param>
/// <param name="Count">The number of icons.</param>
public sealed record RouleteSlotOld(UIRect Slot, UIRect Mask, float Duration, int Count, Label Type, Label AdditiveStat, Label Changes)
{
    public void ShowTexts(bool shown)
    {
        foreach (var text in (Label[])[Type, AdditiveStat, Changes]) text.Object.SetActive(shown);
    }
}
