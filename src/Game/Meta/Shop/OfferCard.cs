namespace Fenholt.Meta;

/// <summary>The card of an offer. If it is not available, it is faded and shows the reason instead of the price.</summary>
public sealed class OfferCard : Component
{
    const float Faded = 0.55f;

    public required SceneObject price;
    public required Label later;

    /// <param name="whyNot">Null if the offer returns on the next calendar day.</param>
    public void Show(bool isOpen, Phrase? whyNot = null)
    {
        price.SetActive(isOpen);
        later.Object.SetActive(!isOpen);
        Require<CanvasGroup>().Alpha = isOpen ? 1 : Faded;
        var now = World.Clock.GetLocalNow().DateTime;
        later.Phrase = whyNot ?? After(now.Date.AddDays(1) - now);
    }

    public static Phrase After(TimeSpan wait) => Phrase.Of("shop.in-hours", ("count", (int)Math.Ceiling(wait.TotalHours)));
}
