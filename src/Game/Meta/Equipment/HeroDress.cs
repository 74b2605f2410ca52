/*
 * Redraws the figure from the hero's equipment record while enabled, once immediately and again on
 * each change. A redraw strips the figure first and then puts on the recorded items, so gear that
 * has left the record disappears.
 */
namespace Fenholt.Meta;

/// <summary>Dresses a hero's figure in the equipment of his record.</summary>
public sealed class HeroDress : Component
{
    public string heroID = DataStrings.Hero.Warrior;
    public EquippableItem[] items = [];

    UserDataAccessService _dataAccessService = null!;
    HeroDataAccessor? _hero;

    [Inject]
    public void Construct(UserDataAccessService dataAccessService) => _dataAccessService = dataAccessService;

    protected override void OnEnabled()
    {
        _hero = _dataAccessService.progress.getHero(heroID);
        if (_hero is not null) _hero.equipment.onChange += Dress;
        // Also runs without a hero: the bridge then returns no items and the figure ends up bare.
        Dress();
    }

    protected override void OnDisabled()
    {
        if (_hero is not null) _hero.equipment.onChange -= Dress;
    }

    void Dress()
    {
        var figure = Require<SpriteChanger>();
        figure.RemoveAll();
        foreach (var record in new HeroEquipmentDataBridge(_dataAccessService, _hero).getEquippedItems())
            if (Array.Find(items, item => item.itemID == record.item_id) is { } item)
                figure.ChangeEquipment(item);
    }
}
