namespace Fenholt.Scenes;

static class TenNightsValues
{
    /// <summary>The hero's position: beside the dancers, where the player sees him, and too far from the chest to use it.</summary>
    public const float HeroAt = 3.5f;

    /// <summary>Where the camera turns round, and its distance from the road for the village and for the pigs.</summary>
    public const float Walls = 42, Far = 38, Near = 27;

    /// <summary>Times in seconds.</summary>
    public const float MoonTurns = 0.8f, AtLeftWall = 1.4f, AtRightWall = 8, AmongPigs = 11, Lasts = 14;
}
