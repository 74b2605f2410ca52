/*
 * Builds the two halves of the gift choice: a lasting screen with the darkening effects, and a
 * pair of cards for one choice. Screen creates the effects and stores them in the fields of the
 * UpgradesManager, which can then drive them. Pair builds both cards through Card and hands their
 * buttons, lights and objects to an UpgradeTooltip. Gleam and Light supply the glowing pictures
 * and their transitions for both halves.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Two cards to choose from. The game runs very slowly behind them.</summary>
static class GiftCards
{
    /// <summary>
    /// Distances are in units of the screen, times in seconds. The cards are 400 wide and their
    /// middles 600 apart, which leaves a gap of 200 between them.
    /// </summary>
    const float FromMiddle = 300, BelowMiddle = -46, FallTime = 0.5f, FallWay = 900, SecondWaits = 0.1f;

    static readonly Vector2 s_size = new(400, 575);
    static readonly PostValues s_dream = new() { Saturation = 0.35f, Vignette = 0.6f, Bloom = 1.3f };

    /// <summary>The screen that darkens the game and holds the cards.</summary>
    public static SceneObject Screen(UpgradesManager upgrades)
    {
        var voice = new AudioManager { changePitch = false };
        var (left, right) = (Shade(Anchors.Left), Shade(Anchors.Right));
        // Starts transparent, on an object that is inactive as well, so both the alpha and the
        // active flag have to change before it darkens anything.
        upgrades.upgradeWindow = new Image { Color = Look.Plum.WithAlpha(0) };
        upgrades.volume = new PostVolume { Profile = s_dream, Weight = 0 };
        // One transition drives both side shades, so they brighten and fade together.
        upgrades.sideSplash = Light(left, right);
        (upgrades._showTooltipMgr, upgrades._showTooltipSound) = (voice, Sounds.Bell);
        var darkness = new SceneObject("Darkness") { Active = false, Components = { new UIRect { Fills = true }, upgrades.upgradeWindow } };
        var screen = Widgets.Screen("Gifts", ScreenOrder.Choice, left, right, darkness);
        // The manager only holds references. The volume and the transition must also be components
        // of an object in the scene, and the screen is that object.
        screen.Components.Add([upgrades.volume, upgrades.sideSplash, .. Pieces.Heard(voice, everywhere: true)]);
        return screen;
    }

    /// <summary>
    /// Makes new objects on each call. Left and right must keep their order here, because the
    /// tooltip gets separate button, light and card fields for each side.
    /// </summary>
    public static SceneObject Pair(GiftCard left, GiftCard right)
    {
        var (leftCard, leftButton, leftLight) = Card(left, -FromMiddle, waits: 0);
        var (rightCard, rightButton, rightLight) = Card(right, FromMiddle, SecondWaits);
        var sparks = Sparks.Build(removesItself: false);
        // Colours the particle systems that GetAllBelow finds, while the tooltip below gets just
        // the one on the root.
        foreach (var burst in sparks.GetAllBelow<ParticleSystem>()) burst.StartColor = Look.Gold;
        // The key help and the ribbon share one parent, so that the tooltip can treat them as one
        // guide, apart from the cards.
        var guide = Area(new UIRect { Fills = true },
            Keys(), Ribbon(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -98), Size = new(900, 100) }, Phrase.Of("gift.take-one")));
        var group = new CanvasGroup();
        return new SceneObject
        {
            Components =
            {
                new UIRect { Fills = true }, group,
                new UpgradeTooltip
                {
                    LeftUpgradeButton = leftButton, RightUpgradeButton = rightButton, leftVFX = leftLight, rightVFX = rightLight,
                    leftInfoObject = leftCard, rightInfoObject = rightCard,
                    group = group, guide = guide, sparks = sparks.Require<ParticleSystem>(), moveSound = Sounds.Hover, takeSound = Sounds.LevelUp,
                },
            },
            Children =
            {
                guide, leftCard, rightCard, sparks,
            },
        };
    }

    /// <summary>
    /// Returns the button and light along with the card, so that Pair need not search for them. The
    /// face is a child of its own: it falls, while the card's root with the hit area and button
    /// stays at its final place.
    /// </summary>
    static (SceneObject Card, Button Button, ScreenTransition Light) Card(GiftCard gift, float x, float waits)
    {
        // The glow is larger than the card so that it shows around the edges: 400 * 1.55 = 620
        // wide and 575 * 1.55 = 891.25 high.
        var (button, gleam) = (new Button(), Gleam(new UIRect { Size = s_size * 1.55f }, Look.Gold));
        var light = Light(gleam);
        var face = new SceneObject("Face")
        {
            Components =
            {
                new UIRect { Fills = true },
                new Image { Picture = "interface/perk-card/frame", TakesPointer = false },
                new Fall { from = FallWay, seconds = FallTime, waits = waits },
            },
            Children =
            {
                Picture(new UIRect { Fills = true }, "interface/perk-card/face"),
                Text(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -34), Size = new(330, 76) }, gift.Name, Look.Large, TextAlign.Center),
                Icon(new UIRect { Size = new(160, 160) }, gift.Icon),
                Text(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 34), Size = new(310, 134) }, gift.Line, Look.Body, TextAlign.Center),
            },
        };
        return (new SceneObject(gift.Icon)
        {
            Components = { new UIRect { AnchoredPosition = new(x, BelowMiddle), Size = s_size }, new HitArea(), button, light },
            Children = { gleam, face },
        }, button, light);
    }

    static SceneObject Keys()
    {
        var keys = Caption(new UIRect { Fills = true }, Phrase.Of("gift.keys"));
        return Plate(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 22), Size = new(640, 76) }, keys);
    }

    /// <summary>Darkens one side of the screen, so that the cards in the middle stand out.</summary>
    static SceneObject Shade(Vector2 side) =>
        Gleam(new UIRect { AnchorMin = side, AnchorMax = side, Size = new(1500, 2200) }, Look.Plum);

    static SceneObject Gleam(UIRect place, Color color) => new("Gleam")
    {
        Components = { place, new Image { Picture = "effects/glow", Color = color, TakesPointer = false } },
    };

    /// <summary>
    /// Each object passed in must carry an Image, as those made by Gleam do.
    /// </summary>
    static ScreenTransition Light(params SceneObject[] gleams) =>
        new() { Entries = [.. gleams.Select(static gleam => new ScreenTransition.Entry { Graphic = gleam.Require<Image>() })] };

    /// <summary>The card falls into view from above.</summary>
    sealed class Fall : Component
    {
        public float from, seconds, waits;

        /// <summary>
        /// Runs each time the component is enabled. The face starts 900 above its place and ends at
        /// zero; OutBack carries it slightly past the goal before it settles. Unscaled time keeps
        /// the fall at normal speed while the game is slowed. The right card waits 0.1 seconds, so
        /// it lands 0.6 seconds after the start.
        /// </summary>
        protected override void OnEnabled() =>
            Transform.MoveLocallyTo(Vector3.Zero, seconds).From(new(0, from, 0)).Eased(Ease.OutBack).After(waits).Unscaled();
    }
}
