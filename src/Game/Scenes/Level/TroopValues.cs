namespace Fenholt.Scenes;

/// <summary>What a designer would tune about the troop. Health and blows stand in the balance table.</summary>
static class TroopValues
{
    /// <summary>How far from the fire newcomers come into sight.</summary>
    public const float WayOfNewcomers = 25;
}
