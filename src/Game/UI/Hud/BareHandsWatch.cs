/*
 * Joins two events: nightfall may start the warning, and a change of the hero's gear may end it.
 * Warn queues the news and lets the bag blink; Calm stops both once one of the listed weapons is
 * worn.
 */
namespace Fenholt.UI;

/// <summary>
/// Warns a player whose hero begins the night without a weapon, which is easily removed by accident. The bag blinks until he holds one.
/// </summary>
public sealed class BareHandsWatch : Component
{
    public EquippableItem[] weapons = [];
    public required Image bag;
    public ConversationLine[] news = [];

    UserDataAccessService _data = null!;
    HeroEquipmentDataBridge _gear = null!;
    AlertsQueueHolder? _alerts;
    GraphicToBlink _blink = null!;

    [Inject]
    void Construct(UserDataAccessService data) => _data = data;

    [Inject(Optional = true)]
    void Construct(AlertsQueueHolder? alerts) => _alerts = alerts;

    bool HasBareHands => !weapons.Any(_gear.IsWorn);
    bool HasWeapon => weapons.Any(weapon => _data.progress.inventory.FindItemData(weapon.itemID) is { count: > 0 });

    protected override void OnCreated()
    {
        _gear = new(_data, DataStrings.Hero.Warrior);
        _blink = Object.Add(new GraphicToBlink { rendererToBlink = [bag] });
        _gear.onChange += Calm;
        DayNightCycle.onNight += Warn;
    }

    /// <summary>
    /// The night event is static, so without this it would go on calling a destroyed component.
    /// </summary>
    protected override void OnDestroyed()
    {
        _gear.onChange -= Calm;
        DayNightCycle.onNight -= Warn;
    }

    void Warn()
    {
        // A hero who owns none of the weapons gets no warning, since he could not put one on.
        if (!HasBareHands || !HasWeapon) return;
        _alerts?.QueueAlert(news);
        _blink.StartInfinityBlinking(true);
    }

    void Calm()
    {
        // Other gear can change too, so the warning stays until a weapon is worn.
        if (HasBareHands) return;
        _blink.StopBlinking();
        _alerts?.TakeBack(news);
    }
}
