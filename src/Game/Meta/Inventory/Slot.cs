using System.Globalization;

namespace Fenholt.Meta;

/// <summary>A place that can hold an item and shows it.</summary>
public class Slot : Component
{
    static readonly Color s_empty = new(0.5f, 0.5f, 0.5f);

    public string slotId = "";
    public Image iconImage = null!;
    public Image slotImage = null!;
    public Label? CountText;

    public bool isEmpty => Item is null;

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

    public void PutItemInSLot(Item item)
    {
        Item = item;
        slotImage.Color = Color.White;
    }

    /// <summary>What is used up leaves the slot.</summary>
    public virtual void Refresh()
    {
        if (Item is ExpendableItem { itemData.count: 0 }) Item = null;
        slotImage.Color = Item is null ? s_empty : Color.White;
        iconImage.Object.SetActive(Item is not null);
        if (Item is not null) iconImage.Picture = Item.image;
        UpdateCount();
    }

    public virtual void UpdateCount()
    {
        if (CountText is null) return;
        var isShown = Item is ExpendableItem || Item is { Count: > 1 };
        CountText.Object.SetActive(isShown);
        if (isShown) CountText.Text = Item!.Count.ToString(CultureInfo.InvariantCulture);
    }

    public virtual void UseItem()
    {
        iconImage.Transform.CompleteTweens();
        iconImage.Transform.ShakePosition(new Vector3(6, 6, 0), 0.3f, vibrato: 10, randomness: 90);
    }

    protected override void OnEnabled() => Refresh();
    protected override void OnDestroyed() => Item = null;
}
