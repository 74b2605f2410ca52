namespace Fenholt.Units;

/// <summary>The picture of a shield: whether it is raised, and how damaged it is.</summary>
public sealed class Shield : Component
{
    const string Category = "Shield";

    public required ShieldCarrier shieldCarrier;

    /// <summary>Has the looks Whole, Cracked, Battered and Gone.</summary>
    public required Rig body;

    public bool shieldActivated { get; private set; }

    public void ActivateShield(bool value)
    {
        if (shieldActivated == value) return;
        shieldActivated = value;
        shieldCarrier.anim.Guard(value);
    }

    public void ShowStrength() => body.SetLook(Category, shieldCarrier.ShieldStrength switch
    {
        <= 0 => "Gone",
        < 0.34f => "Battered",
        < 0.67f => "Cracked",
        _ => "Whole",
    });
}
