namespace Fenholt.Meta;

/// <summary>
/// Changes the equipment of a hero's figure. Its looks have the categories named here, with the names of items as labels and "None" for no item.
/// </summary>
public sealed class SpriteChanger : Component
{
    const string WEAPON_CATEGORY = "Weapon", HELMET_CATEGORY = "HeadGear", None = "None";

    static readonly string[] ARMOR_CATEGORY = ["Armor", "Pants"], BRACER_CATEGORY = ["L_Arm", "R_Arm"];

    public required Rig figure;

    /// <summary>Other figures that always wear the same, such as the one that is shown when the hero dies.</summary>
    public Rig[] doubles = [];

    /// <summary>Objects that are only shown with certain weapons.</summary>
    public SpecialEffect[] enableOnEquipEffects = [];

    public void ChangeWeapon(string spriteName)
    {
        foreach (var effect in enableOnEquipEffects) effect.Show(false);
        foreach (var effect in enableOnEquipEffects)
            if (effect.label == spriteName)
                effect.Show(true);
        Change(WEAPON_CATEGORY, spriteName);
    }

    public void ChangeHeadGear(string spriteName) => Change(HELMET_CATEGORY, spriteName);

    public void ChangeArmor(string spriteName)
    {
        foreach (var category in ARMOR_CATEGORY) Change(category, spriteName);
    }

    public void ChangeBracers(string spriteName)
    {
        foreach (var category in BRACER_CATEGORY) Change(category, spriteName);
    }

    public void ChangeEquipment(EquippableItem item) => Change(item.equipType, item.itemName);
    public void RemoveEquipment(EquipmentType itemType) => Change(itemType, None);

    public void RemoveAll()
    {
        foreach (var type in Enum.GetValues<EquipmentType>()) RemoveEquipment(type);
    }

    void Change(EquipmentType type, string label)
    {
        switch (type)
        {
            case EquipmentType.HeadGear: ChangeHeadGear(label); break;
            case EquipmentType.Bracers: ChangeBracers(label); break;
            case EquipmentType.Armor: ChangeArmor(label); break;
            case EquipmentType.Weapon: ChangeWeapon(label); break;
        }
    }

    void Change(string category, string label)
    {
        figure.SetLook(category, label);
        foreach (var other in doubles) other.SetLook(category, label);
    }

    /// <param name="label">The weapon with which the objects are shown.</param>
    public sealed record SpecialEffect(string label, params SceneObject[] objectsToEnable)
    {
        internal void Show(bool isShown)
        {
            foreach (var target in objectsToEnable) target.SetActive(isShown);
        }
    }
}
