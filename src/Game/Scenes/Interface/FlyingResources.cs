/*
 * Holds one shared configuration for each kind of resource, pairing its type and id with an icon
 * and with the sounds for appearing and arriving.
 */
namespace Fenholt.Scenes;

/// <summary>The icons that fly to their counter when the player gains resources.</summary>
public static class FlyingResources
{
    public static readonly ResourceConfig Coins = new()
    {
        ResourceType = ResourceType.Coins, ResourceID = "coins", resourceSprite = "icons/coin",
        SpawnedSounds = Sounds.Card, CollectedSounds = Sounds.Coins,
    };

    public static readonly ResourceConfig Gems = new()
    {
        ResourceType = ResourceType.Gems, ResourceID = "gems", resourceSprite = "icons/gem",
        SpawnedSounds = Sounds.Card, CollectedSounds = Sounds.Gems,
    };

    /// <summary>
    /// Sets its own icon size, while coins and gems keep the default of ResourceConfig. On arrival
    /// it sounds like coins.
    /// </summary>
    public static readonly ResourceConfig Experience = new()
    {
        ResourceType = ResourceType.Expirience, ResourceID = "xp", resourceSprite = "icons/star", sizeDelta = new(70, 70),
        SpawnedSounds = Sounds.Card, CollectedSounds = Sounds.Coins,
    };
}
