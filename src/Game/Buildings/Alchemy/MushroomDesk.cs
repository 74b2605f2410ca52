namespace Fenholt.Buildings;

/// <summary>Where the hero hands over his mushrooms, and later takes what came of them.</summary>
public sealed class MushroomDesk : Component
{
    public required AlchemyStand stand;
    public required KeyboardInteractable key;

    /// <summary>The price, shown while somebody waits for mushrooms.</summary>
    public required SceneObject sign;
    public required WorldText number;
    public required Shake shake;
    public required Excuse excuse;
    public required AudioSource voice;
    public SoundProvider? paid;
    public SoundProvider? refused;

    ResourceManager? _harvest;

    protected override void OnCreated() => key.AddCallBack(Use);
    protected override void OnFirstRun() => _harvest = Object.Scene!.Find<ResourceManager>();

    protected override void OnFrame()
    {
        if (stand.buildingData is null) return;
        var isOffered = stand.WantsMushrooms;
        if (isOffered != sign.Active)
        {
            sign.SetActive(isOffered);
            if (isOffered) number.Text = $"{stand.Price}";
        }
        key.Object.SetActive(isOffered || stand.IsUpgradeReady);
    }

    void Use()
    {
        if (stand.IsUpgradeReady)
        {
            stand.ShowUpgrade();
            return;
        }
        var isPaid = _harvest is not null && stand.TryGive(_harvest.mushrooms);
        voice.PlayOneShot(isPaid ? paid : refused);
        if (isPaid)
        {
            _harvest!.MushroomsGiven += stand.Price;
            return;
        }
        shake.StartShake();
        if (_harvest is not null) excuse.Say(Phrase.Of("build.short.mushrooms", ("count", stand.Price - _harvest.mushrooms.count)));
    }
}
