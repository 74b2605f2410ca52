namespace Fenholt.Scenes;

/// <summary>Values for tuning the pigs. Health and damage are in the balance table.</summary>
static class TroopValues
{
    public const float FirePlace = -9;

    /// <summary>New pigs sit next to the fire.</summary>
    public const float NewcomersSeat = -6.6f;

    /// <summary>Seats for pigs that join by themselves. The seats on the right are beyond the elder.</summary>
    public static readonly float[] FurtherSeats = [-8.7f, 6.4f, 8.4f];

    /// <summary>
    /// Distance from the tent to the waiting villager, seconds until the next one comes, and the distance at which his price appears.
    /// </summary>
    public const float BesideTent = 3.6f, VillagerComesAfter = 40, SeesVillagerWithin = 7;

    /// <summary>Position of the bow stall, relative to the archery.</summary>
    public const float BesideArchery = -3.1f;

    /// <summary>The drummer stands behind the inner right wall.</summary>
    public const float DrummersPlace = 23.9f;

    /// <summary>Damage of weapons of ranked pigs. Without a rank, the balance table applies.</summary>
    public const float VeteransAxe = 8, VeteransFork = 25, VeteransArrow = 10, VeteransBolt = 22, VeteransStaff = 13;

    /// <summary>A part of a heap needs 100. Bare hands add GatherPower each second, and a shovel adds ShovelPower with each stroke.</summary>
    public const float GatherPower = 14, ShovelPower = 25;

    /// <summary>Two workers need 15 seconds for a grave of zombies.</summary>
    public const float GravePower = 3;

    /// <summary>At the first level of the grove, one worker needs 600 / FarmStrength seconds for a crop.</summary>
    public const float FarmStrength = 4;

    /// <summary>Distance from the fire at which new pigs appear.</summary>
    public const float WayOfNewcomers = 25;

    public static readonly PostValues LookNearDeath = new() { Saturation = 0.2f, Vignette = 0.85f, Contrast = 0.35f, Tint = Color.Hex("#ffc8bc") };
}
