namespace Fenholt.Scenes;

/// <summary>A table under a striped cloth where a pig sells bows.</summary>
static class BowStallTemplate
{
    /// <summary>A seller is as fast as an archery with one worker.</summary>
    const float SecondsPerBow = 22;
    const int CoinsPerBow = 2;
    const float Size = 0.8f;

    /// <param name="archery">The stall is only open while this building stands.</param>
    public static SceneObject Build(Building archery, float beside)
    {
        var (stall, voice) = (Empty(archery.Position.X + beside), new AudioManager());
        var purse = new Treasure { coin = Templates.Coin, voice = voice, sound = Sounds.Coin, spread = 1.5f, isRefilled = true };
        stall.Active = false;
        stall.Components.Add([new BowTrade { purse = purse, secondsPerBow = SecondsPerBow, coinsPerBow = CoinsPerBow }, purse, .. Pieces.Heard(voice)]);
        archery.onStateChanged.Bind(state => stall.SetActive(archery.level > 0 && state is not Building.State.Destroyed));
        return stall;
    }

    /// <summary>Opens when a farm worker is assigned to it.</summary>
    public static SceneObject Empty(float x)
    {
        var (shut, open) = (Look("shut", isShown: true), Look("open", isShown: false));
        return new("BowStall")
        {
            Position = new(x, Landscape.Ground, 0),
            Layer = CollisionLayers.Zone,
            Components =
            {
                Pieces.Ground(3),
                new ArcheryEquipInteractionZone { idleBase = shut, workBase = open, maxRecruits = 1, interactionPriority = 1 },
            },
            Children = { shut, open, Pieces.Place(-0.2f) },
        };
    }

    static SceneObject Look(string part, bool isShown) => new(part)
    {
        Active = isShown,
        Scale = new(Size, Size, 1),
        Components = { new SpriteRenderer { Picture = $"props/bow-stall/{part}", Layer = SortingLayer.Ground, Order = -4, HasRim = true } },
    };
}
