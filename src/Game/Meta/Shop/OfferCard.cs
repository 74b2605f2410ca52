namespace Fenholt.Meta;

/// <summary>What cannot be had at the moment fades, and tells why in place of its price.</summary>
public sealed class OfferCard : Component
{
    const float Faded = 0.55f;

    public required SceneObject price;
    public required Label later;

    /// <param name="whyNot">None: it comes back with the next day of the calendar.</param>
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
