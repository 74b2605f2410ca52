namespace Fenholt.Meta;

/// <summary>A reel of the older roulette.</summary>
/// <param name="Slot">The frame around it.</param>
/// <param name="Mask">What moves, with the icons below it.</param>
/// <param name="Count">The icons on it.</param>
public sealed record RouleteSlotOld(UIRect Slot, UIRect Mask, float Duration, int Count, Label Type, Label AdditiveStat, Label Changes)
{
    public void ShowTexts(bool shown)
    {
        foreach (var text in (Label[])[Type, AdditiveStat, Changes]) text.Object.SetActive(shown);
    }
}
