using System.Globalization;

namespace Fenholt.Meta;

/// <summary>
/// A slot that can contain an item and shows it. It grows while it is selected. A tap selects it weakly. While its item is worn it is strongly
/// selected, and only a forced deselection ends that.
/// </summary>
public class Slot : Component
{
    const float Seconds = 0.2f, IconGrowth = 0.1f, Growth = 0.2f;

    internal static readonly Color Empty = new(0.5f, 0.5f, 0.5f);
    static readonly Color s_missing = Color.White.WithAlpha(0.28f);

    public string slotId = "";
    public SlotType slotType;
    public Image iconImage = null!;
    public Image slotImage = null!;
    public Label? CountText;

    /// <summary>Shown while the item is worn.</summary>
    public SceneObject? wornMark;

    (Vector3 Slot, Vector3 Icon)? _initialScales;
    bool _selected;

    public SlotManager? slotManager { get; private set; }
    public bool isEmpty => Item is null;

    /// <summary>Whether the item is worn. Only a forced deselection ends this.</summary>
    public bool isEquipped { get; private set; }

    public Item? Item
    {
        get;
        set
        {
            if (field?.itemData is { } before) before.onChange -= Refresh;
            field = value;
            if (value?.itemData is { } now) now.onChange += Refresh;
        }
    }

    public void Init(SlotManager manager) => slotManager = manager;

    /// <param name="item">Null empties the slot.</param>
    public void PutItemInSLot(Item? item)
    {
        Item = item;
        Refresh();
    }

    /// <summary>Removes a supply that is used up. Items that the user does not own yet are shown faintly.</summary>
    public virtual void Refresh()
    {
        if (Item is ExpendableItem { itemData.count: 0 }) Item = null;
        slotImage.Color = Item is null ? Empty : Color.White;
        iconImage.Object.SetActive(Item is not null);
        if (Item is not null)
        {
            iconImage.Picture = Item.image;
            iconImage.Color = Item.Count == 0 ? s_missing : Color.White;
        }
        UpdateCount();
    }

    public virtual void UpdateCount()
    {
        if (CountText is null) return;
        var isShown = Item is { itemType: SlotType.Expendable } or { Count: > 1 };
        CountText.Object.SetActive(isShown);
        if (isShown) CountText.Text = Item!.Count.ToString(CultureInfo.InvariantCulture);
    }

    public virtual void Select(bool strongSelection)
    {
        if (isEquipped && !strongSelection) return;
        isEquipped = strongSelection;
        wornMark?.SetActive(strongSelection);
        if (_selected) return;
        _selected = true;
        slotImage.Color = Color.White;
        GrowBy(Growth, IconGrowth);
    }

    public virtual void DeSelect(bool forceDeselect)
    {
        if (isEquipped && !forceDeselect) return;
        if (isEmpty) slotImage.Color = Empty;
        (_selected, isEquipped) = (false, false);
        wornMark?.SetActive(false);
        GrowBy(0, 0);
    }

    /// <summary>Equips the item or puts it on the quick bar.</summary>
    public virtual void UseItem()
    {
        Shake();
        if (slotManager?._equipMag.EquipItemFromInventroySlot(this) == true && Item is EquippableItem gear) AnalyticsEvents.ItemEquiped(gear.itemID);
    }

    public virtual void OnPointerClick(PointerEvent pointer) => slotManager?.SelectThisSlot(this);

    protected void Shake()
    {
        iconImage.Transform.CompleteTweens();
        iconImage.Transform.ShakePosition(new Vector3(6, 6, 0), 0.3f, vibrato: 10, randomness: 90).Unscaled();
    }

    protected override void OnEnabled() => Refresh();
    protected override void OnDestroyed() => Item = null;

    void GrowBy(float slot, float icon)
    {
        var rest = _initialScales ??= (Transform.LocalScale, iconImage.Transform.LocalScale);
        iconImage.Transform.CompleteTweens();
        Transform.CompleteTweens();
        iconImage.Transform.ScaleTo(rest.Icon + new Vector3(icon), Seconds).Unscaled();
        Transform.ScaleTo(rest.Slot + new Vector3(slot), Seconds).Unscaled();
    }
}
