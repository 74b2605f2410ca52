namespace Fenholt.Meta;

/// <summary>How rare things look and how often they come.</summary>
public sealed class RarityConfigData
{
    /// <summary>The first and the last of the numbers 1 to 99 that mean this rarity when all things are alike.</summary>
    public Vector2 chance;
    public RarityType rarityType;

    /// <summary>Its name in the balance configs.</summary>
    public string quality = "";

    /// <summary>What a talent of this rarity adds, in percent.</summary>
    public int bonusValue;

    /// <summary>The picture behind a talent.</summary>
    public string background = "";
    public Color particleColor = Color.White;

    /// <summary>The cover of a perk's card.</summary>
    public string damper = "";
    public Color backgroundColor = Color.White;

    public bool IsNumberInRange(int number) => (int)chance.X <= number && number <= (int)chance.Y;
}
