namespace Fenholt.Meta;

/// <summary>What cannot be had at the moment fades, and tells in place of its price when it comes back.</summary>
public sealed class OfferCard : Component
{
    const float Faded = 0.55f;

    public required SceneObject price, later;

    public void Show(bool isOpen)
    {
        price.SetActive(isOpen);
        later.SetActive(!isOpen);
        Require<CanvasGroup>().Alpha = isOpen ? 1 : Faded;
    }
}
