namespace Fenholt.Scenes;

/// <summary>What a designer would tune about the troop. Health and blows stand in the balance table.</summary>
static class TroopValues
{
    public const float FirePlace = -9;

    /// <summary>Beside the fire.</summary>
    public const float NewcomersSeat = -6.6f;

    /// <summary>For those who come by themselves; the first half of them from the left. Those on the right sit beyond the elder.</summary>
    public static readonly float[] FurtherSeats = [-8.7f, 6.4f, 8.4f];

    /// <summary>Where a villager waits to be hired, and how many seconds pass until the next one comes.</summary>
    public const float BesideTent = 3.6f, VillagerComesAfter = 40, SeesVillagerWithin = 7;

    /// <summary>Where bows are sold.</summary>
    public const float BesideArchery = -3.1f;

    /// <summary>Behind the inner right wall, where most hear him.</summary>
    public const float DrummersPlace = 23.9f;

    /// <summary>What weapons do in the hands of those who have lived through enough nights; before, the balance table counts.</summary>
    public const float VeteransAxe = 8, VeteransFork = 25, VeteransArrow = 10, VeteransBolt = 22, VeteransStaff = 13;

    /// <summary>A part of a heap takes 100: in a second with bare hands, with each stroke of a shovel.</summary>
    public const float GatherPower = 14, ShovelPower = 25;

    /// <summary>Two of them level a grave of zombies in a quarter of a minute.</summary>
    public const float GravePower = 3;

    /// <summary>At 6, one worker brings a crop in a hundred seconds, and two bring two in fifty.</summary>
    public const float FarmStrength = 4;

    /// <summary>How far from the fire newcomers come into sight.</summary>
    public const float WayOfNewcomers = 25;

    public static readonly PostValues LookNearDeath = new() { Saturation = 0.2f, Vignette = 0.85f, Contrast = 0.35f, Tint = Color.Hex("#ffc8bc") };
}
