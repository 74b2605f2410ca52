/*
 * Links the hero's key to the stand: each frame shows the sign and key that fit the stand's state,
 * and a key press either opens a finished upgrade or pays for a new exploration.
 */
namespace Fenholt.Buildings;

/// <summary>The place where the hero hands over mushrooms and later chooses an upgrade.</summary>
public sealed class MushroomDesk : Component
{
    public required AlchemyStand stand;
    public required KeyboardInteractable key;

    /// <summary>Shown while a worker waits for mushrooms.</summary>
    public required SceneObject sign;
    public required Price price;

    ResourceManager? _harvest;

    protected override void OnCreated()
    {
        key.AddCallBack(Use);
        // Looks up _harvest at each call, since it is only found later, in OnFirstRun.
        price.store = () => _harvest?.mushrooms;
    }

    protected override void OnFirstRun() => _harvest = Object.Scene!.Find<ResourceManager>();

    protected override void OnFrame()
    {
        if (stand.buildingData is null) return;
        sign.SetActive(stand.WantsMushrooms);
        key.Object.SetActive(sign.Active || stand.IsUpgradeReady);
    }

    void Use()
    {
        var cost = stand.Price;
        if (stand.IsUpgradeReady) stand.ShowUpgrade();
        else if (stand.WantsMushrooms && price.Pay() == 0)
        {
            // Makes WantsMushrooms false at once, so another press before the exploration begins
            // cannot pay twice.
            stand.StartExploring();
            _harvest!.MushroomsGiven += cost;
        }
    }
}
