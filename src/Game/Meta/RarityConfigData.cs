namespace Fenholt.Meta;

/// <summary>The look and the frequency of one rarity.</summary>
public sealed class RarityConfigData
{
    /// <summary>The first and the last of the numbers 1 to 99 that stand for this rarity in an unweighted draw.</summary>
    public Vector2 chance;
    public RarityType rarityType;

    /// <summary>Its name in the balance configs.</summary>
    public string quality = "";

    /// <summary>The percentage that a talent of this rarity adds.</summary>
    public int bonusValue;

    /// <summary>The picture behind a talent.</summary>
    public string background = "";
    public Color particleColor = Color.White;

    /// <summary>The cover of a perk's card.</summary>
    public string damper = "";
    public Color backgroundColor = Color.White;

    public bool IsNumberInRange(int number) => (int)chance.X <= number && number <= (int)chance.Y;
}
