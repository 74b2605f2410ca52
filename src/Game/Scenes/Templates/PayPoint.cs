/*
 * Builds a place where the hero pays a price, with a floating sign above it. Build creates
 * separate ranges for paying, for reading the sign and for noticing enemies, and gives them to the
 * components that use them. Sign makes only the picture and the number, so it can also serve
 * without a purchase.
 */
namespace Fenholt.Scenes;

/// <summary>A price that floats over a place where the hero can pay it, while nobody fights there.</summary>
static class PayPoint
{
    const float FightsWithin = 12;

    /// <param name="price">The structure of the balance table that holds it.</param>
    /// <param name="height">Of the sign, from the ground.</param>
    /// <param name="seenFrom">How near the hero has to be to see it.</param>
    /// <param name="goods">The icon of what is sold, where the place does not tell it.</param>
    public static BuyFunc Build(string price, float height, float reach = 6, float seenFrom = 8, string? goods = null)
    {
        // Mind the measures: reach is a full width, but seenFrom and FightsWithin are distances to
        // one side and get doubled. With the defaults the hero can pay within 3 of the centre and
        // read the sign within 8, and enemies count within 12.
        var spot = new LightWeightSpotRange { layers = [CollisionLayers.Player] };
        var (purchase, key) = (new BuyFunc { configName = price, spot = spot, hintBar = Hints.Pay() }, new KeyboardInteractable());
        var (sign, number) = Sign("coin", height, goods);
        sign.Active = true;
        var (reader, fight) = (new LightWeightSpotRange { layers = [CollisionLayers.Player] }, new LightWeightSpotRange { layers = [CollisionLayers.Enemy] });
        var nearby = new UIShowInVicinity
        {
            playerSpot = reader, enemySpot = fight, spritesToHideNoClear = [.. sign.GetAllBelow<SpriteRenderer>(includeInactive: true)], textToHide = [number],
            switched = [.. sign.GetAllBelow<Canvas>(includeInactive: true).Select(static key => key.Object)],
        };
        // The sign is active from the start, so it is made transparent here to stay unseen until
        // UIShowInVicinity takes over. The number is a text and not in the list of sprites, so it
        // needs its own line.
        foreach (var picture in nearby.spritesToHideNoClear) picture.Color = picture.Color.WithAlpha(0);
        number.Color = number.Color.WithAlpha(0);
        var shake = new Shake { objectToShake = sign, shakeMagnifier = 0.12f };
        // The object starts inactive and is not returned itself. The caller reaches it through the
        // returned purchase and has to activate it.
        _ = new SceneObject("PayPoint")
        {
            Active = false,
            Layer = CollisionLayers.Sense,
            Components =
            {
                new BoxCollider { IsTrigger = true, Center = new(0, 1.5f, 0), Size = new(reach, 3, 1) }, spot, purchase, key, shake, nearby,
                new PriceSign { purchase = purchase, key = key, number = number, shake = shake, paid = Sounds.Bought, refused = Sounds.Refused },
            },
            Children =
            {
                new SceneObject("Hint") { Layer = CollisionLayers.Zone, Components = { new BoxCollider { IsTrigger = true, Center = new(0, 1.5f, 0), Size = new(reach, 3, 1) }, purchase.hintBar } }, sign, Pieces.Range("Reader", reader, 2 * seenFrom, height: 4), Pieces.Range("Fight", fight, 2 * FightsWithin, height: 4),
            },
        };
        return purchase;
    }

    /// <param name="currency">Its icon.</param>
    public static (SceneObject Object, WorldText Number) Sign(string currency, float height, string? goods = null)
    {
        var number = new WorldText { Style = new() { Size = 0.62f }, Order = 3 };
        // The offset is scaled with the sign: -0.78 times 1.25 puts the key about 0.98 below the
        // centre. The key is active itself but stays hidden as long as the sign is inactive.
        var use = ActionsPanelTemplate.KeyHint();
        (use.Active, use.Transform.LocalPosition) = (true, new(0, -0.78f, 0));
        var sign = new SceneObject("Sign")
        {
            Active = false,
            Position = new(0, height, 0),
            Scale = new(1.25f, 1.25f, 1),
            Components = { new SpriteRenderer { Picture = "interface/round-button/normal", Layer = SortingLayer.UI, Order = 2, Size = new(1.7f, 1.7f) } },
            Children =
            {
                new SceneObject("Currency") { Position = new(-0.3f, 0.05f, 0), Components = { Icon(currency, 0.62f) } },
                new SceneObject("Number") { Position = new(0.32f, 0.05f, 0), Components = { number } },
                use,
            },
        };
        // Without goods no icon is added, and the sign shows just the currency and the number.
        if (goods is not null) sign.Children.Add(new SceneObject("Goods") { Position = new(0, 1.25f, 0), Components = { Icon(goods, 0.9f) } });
        return (sign, number);
    }

    static SpriteRenderer Icon(string name, float size) => new() { Picture = $"icons/{name}", Layer = SortingLayer.UI, Order = 3, Size = new(size, size) };
}
