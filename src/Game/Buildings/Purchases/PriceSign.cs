namespace Fenholt.Buildings;

/// <summary>Shows what a pay point asks for, takes the money at the use key, and shakes at whoever has too little.</summary>
public sealed class PriceSign : Component
{
    public BuyFunc purchase = null!;
    public KeyboardInteractable key = null!;
    public WorldText number = null!;
    public Shake shake = null!;
    public AudioSource voice = null!;
    public SoundProvider? paid;
    public SoundProvider? refused;

    protected override void OnEnabled()
    {
        key.AddCallBack(Pay);
        number.Text = $"{purchase.Price}";
    }

    protected override void OnDisabled() => key.RemoveCallBack(Pay);

    void Pay()
    {
        if (purchase.bought) return;
        purchase.tryBuy();
        voice.PlayOneShot(purchase.bought ? paid : refused);
        if (!purchase.bought) shake.StartShake();
    }
}
