namespace Fenholt.Scenes;

/// <summary>A sign with a price that the hero pays with the use key. Hidden while enemies are near.</summary>
static class PayPoint
{
    const float FightsWithin = 12;

    /// <param name="price">Id of the structure in the balance table that has this price.</param>
    /// <param name="words">What the player gets for it.</param>
    /// <param name="height">Height of the sign above the ground.</param>
    /// <param name="seenFrom">Distance at which the sign appears.</param>
    /// <param name="goods">Icon of the product, for places that do not show it themselves.</param>
    public static BuyFunc Build(string price, Phrase words, float height, float reach = 6, float seenFrom = 8, string? goods = null)
    {
        var spot = new LightWeightSpotRange { layers = [CollisionLayers.Player] };
        var sign = new Sign("coin", words, height, goods);
        var (purchase, key) = (new BuyFunc { configName = price, spot = spot }, new KeyboardInteractable { hint = sign.Key });
        var (reader, fight) = (new LightWeightSpotRange { layers = [CollisionLayers.Player] }, new LightWeightSpotRange { layers = [CollisionLayers.Enemy] });
        var nearby = new UIShowInVicinity
        {
            playerSpot = reader,
            enemySpot = fight,
            spritesToHideNoClear = [.. sign.Object.GetAllBelow<SpriteRenderer>(includeInactive: true)],
            textToHide = [sign.Number, sign.Words],
        };
        foreach (var part in nearby.spritesToHideNoClear.Cast<IColored>().Concat(nearby.textToHide)) part.Color = part.Color.WithAlpha(0);
        // Paying is disabled during a fight.
        fight.OnEnter += () => key.Enabled = false;
        fight.OnExit += () => key.Enabled = true;
        fight.OnExit += nearby.CheckIfPlayerCollided;
        purchase.sign = sign.Ask(() => purchase.Price);
        key.AddCallBack(() =>
        {
            if (!purchase.bought) purchase.tryBuy();
        });
        return new SceneObject("PayPoint")
        {
            Active = false,
            Layer = CollisionLayers.Sense,
            Components =
            {
                Pieces.Ground(reach), spot, purchase, key, nearby, purchase.sign,
            },
            Children = { sign.Object, Pieces.Range("Reader", reader, 2 * seenFrom, height: 4), Pieces.Range("Fight", fight, 2 * FightsWithin, height: 4) },
        }.Require<BuyFunc>();
    }

    /// <summary>A price with a text above it and the use key below it.</summary>
    public sealed class Sign
    {
        /// <param name="currency">Name of its icon.</param>
        public Sign(string currency, Phrase words, float height, string? goods = null)
        {
            Words = new WorldText { Phrase = words, Style = new() { Size = 0.4f }, Order = 3 };
            Excuse = new Excuse { words = Words };
            Key = ActionsPanelTemplate.KeyHint(sign: Rect.Between(new(-1, -0.3f), new(1, goods is null ? 2.2f : 3)));
            Key.Transform.LocalPosition = new(0, -0.78f, 0);
            Object = new SceneObject("Sign")
            {
                Position = new(0, height, 0),
                Scale = new(1.25f, 1.25f, 1),
                Components =
                {
                    new SpriteRenderer { Picture = "interface/round-button/normal", Layer = SortingLayer.UI, Order = 2, Size = new(1.7f, 1.7f) },
                    new OverlapGuard { left = 2, right = 2, above = goods is null ? 1.7f : 2.8f, below = 1.4f, words = Words },
                },
                Children =
                {
                    new SceneObject("Currency") { Position = new(-0.3f, 0.05f, 0), Components = { Icon(currency, 0.62f) } },
                    new SceneObject("Number") { Position = new(0.32f, 0.05f, 0), Components = { Number } },
                    new SceneObject("Words") { Position = new(0, goods is null ? 1.1f : 1.95f, 0), Components = { Words, Excuse } },
                    Key,
                },
            };
            if (goods is not null) Object.Children.Add(new SceneObject("Goods") { Position = new(0, 1.25f, 0), Components = { Icon(goods, 0.9f) } });
        }

        /// <summary>Shows a price. The sign shakes if the player cannot pay it.</summary>
        public Price Ask(Func<int> amount)
        {
            var shake = Object.Add(new Shake { objectToShake = Object, shakeMagnifier = 0.12f });
            return new()
            {
                amount = amount, number = Number, excuse = Excuse, paid = Sounds.Bought, refused = Sounds.Refused, onRefused = { shake.StartShake },
            };
        }

        public SceneObject Object { get; }
        public WorldText Number { get; } = new() { Style = new() { Size = 0.62f }, Order = 3 };
        public WorldText Words { get; }
        public Excuse Excuse { get; }
        public SceneObject Key { get; }
    }

    static SpriteRenderer Icon(string name, float size) => new() { Picture = $"icons/{name}", Layer = SortingLayer.UI, Order = 3, Size = new(size, size) };
}
