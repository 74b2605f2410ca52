namespace Fenholt.Buildings;

/// <summary>The caravan brings a second slave, and each tent has room for more units until the end of the day.</summary>
public sealed class CaravanAndTentUpgrade : SpentUpgrade
{
    public int AddedRecruitCount { get; set; }

    public bool ValidateAndSpendUpgrade => UpgradeValid;
}

public sealed class CaravanUpgrade : SpentUpgrade;

public sealed class ChestUpgrade : SpentUpgrade
{
    public float AddedValue { get; set; }
}
