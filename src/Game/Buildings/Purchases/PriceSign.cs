namespace Fenholt.Buildings;

/// <summary>Shows what a pay point asks for, takes the money at the use key, and shakes at whoever has too little.</summary>
public sealed class PriceSign : Component
{
    public BuyFunc purchase = null!;
    public KeyboardInteractable key = null!;
    public WorldText number = null!;
    public Shake shake = null!;
    public Excuse excuse = null!;
    public SoundProvider? paid;
    public SoundProvider? refused;

    SoundsPlayer? _soundsPlayer;
    ResourceDataAccess _purse = null!;

    [Inject]
    void Construct(UserDataAccessService user) => _purse = user.resources;

    [Inject(Optional = true)]
    void Construct(SoundsPlayer? soundsPlayer) => _soundsPlayer = soundsPlayer;

    protected override void OnEnabled()
    {
        key.AddCallBack(Pay);
        number.Text = $"{purchase.Price}";
    }

    protected override void OnDisabled() => key.RemoveCallBack(Pay);

    void Pay()
    {
        if (purchase.bought) return;
        var isPaid = purchase.tryBuy();
        // The purchase may have switched off whatever stands here.
        _soundsPlayer?.PlayOneTime(isPaid ? paid : refused);
        if (isPaid)
        {
            if (purchase.bought) purchase.hintBar?.SwitchToSecond();
            return;
        }
        shake.StartShake();
        excuse.SayShort(_purse, purchase.GetUpgradePrice().type, purchase.Price);
    }
}
