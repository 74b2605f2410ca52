namespace Fenholt.Scenes;

static class TenNightsValues
{
    /// <summary>Beside the dancers, where everybody can see him, and out of reach of the chest.</summary>
    public const float HeroAt = 3.5f;

    /// <summary>Where the eye turns round, and how far it stands from the road for the village and for the pigs.</summary>
    public const float Walls = 42, Far = 38, Near = 27;

    /// <summary>Seconds.</summary>
    public const float MoonTurns = 0.8f, AtLeftWall = 1.4f, AtRightWall = 8, AmongPigs = 11, Lasts = 14;
}
