namespace Fenholt.Scenes;

/// <summary>What a designer would tune about the troop. Health and blows stand in the balance table.</summary>
static class TroopValues
{
    public const float FirePlace = -9;

    /// <summary>Beside the fire.</summary>
    public const float NewcomersSeat = -5;

    /// <summary>The hero hears him as far as the right wall.</summary>
    public const float DrummersPlace = 14;

    /// <summary>How far from the fire newcomers come into sight.</summary>
    public const float WayOfNewcomers = 25;
}
