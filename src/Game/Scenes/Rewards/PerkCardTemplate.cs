/*
 * Builds two templates: the card of a perk and the window that explains one. Both builders leave
 * texts empty and hand the labels, images and rectangles to a component, PerkCard or
 * PerkModalWindow, which works with them from then on. The content of a card is an object of its
 * own with a fixed size, so that it can leave the card. Whoever moves or renames a part here has
 * to keep these references pointing at the right object.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The card of a perk for sale, and the window with its details.</summary>
static class PerkCardTemplate
{
    public static readonly Template Card = new("Perk card", BuildCard);
    public static readonly Template Info = new("Perk", BuildInfo);

    /// <summary>
    /// Static fields are set in the order they are written, so this is still zero while the two
    /// templates above are constructed. The builders may only run after that.
    /// </summary>
    static readonly Vector2 s_size = new(320, 460);

    static SceneObject BuildCard()
    {
        var face = Face();
        var frame = new Image { Picture = "interface/perk-card/frame", TakesPointer = false };
        var cover = new Image { Picture = "interface/perk-card/white" };
        var (root, pick, turning) = (new SceneObject(), new Button(), new UIRect { Fills = true });
        // The light starts 330 below the centre, while the card ends 230 below it. The clip area
        // of Gleam therefore hides it until the animation moves it up.
        var line = new UIRect { AnchoredPosition = new(0, -330), Size = new(460, 50) };
        var keep = RoundButton(
            new UIRect { AnchorMin = Anchors.TopRight, AnchorMax = Anchors.TopRight, AnchoredPosition = new(-26, -26), Size = new(80, 80) },
            "lock-open");
        // The card holds on to this particle system, so it must not remove itself after a burst.
        var sparks = Sparks.Build(removesItself: false);
        var source = new AudioSource { Everywhere = true, Group = SoundGroups.Sounds };
        // In both sprite arrays the first entry is the locked look and the second the open one.
        // The button and the frame start with the pictures of the second, so a new card looks
        // open. The lock image is taken as the first child of the round button and depends on that
        // order.
        var card = new PerkCard
        {
            audioSource = source, flySound = Sounds.Card, buySound = Sounds.Bought, refusedSound = Sounds.Refused, particles = sparks.Require<ParticleSystem>(),
            Animation = new() { PickButton = pick, whiteLine = line, skillCard = turning, flipClip = Sounds.Card, particlesClip = Sounds.Prize },
            PerkUI = face,
            LockState = new()
            {
                lockCard = keep.Require<Button>(), lockerImage = keep.Children[0].Require<Image>(), background = frame,
                lockerSprites = ["icons/lock", "icons/lock-open"], bgSprites = ["interface/perk-card/frame-kept", "interface/perk-card/frame"],
            },
        };
        root.Components.Add([new UIRect { Size = s_size }, source, card]);
        // The part that turns is a child, while Liveliness enlarges the root, so the two movements
        // do not disturb each other. The cover fills the card and carries the button, so a press
        // on the card picks it; the frame and the face let the pointer through.
        root.Children.Add(new SceneObject("Card")
        {
            Components = { turning },
            Children =
            {
                new SceneObject("Frame") { Components = { new UIRect { Fills = true }, frame } }, face.BackGround.Object, Gleam(line),
                new SceneObject("Cover")
                {
                    Components = { new UIRect { Fills = true }, cover, new HitArea(), pick, new Liveliness { subject = root, growth = 1.04f, rim = 58 } },
                },
                keep,
            },
        });
        // The sparks hang on the root, not on the turning part, so they do not turn with the card.
        root.Children.Add(sparks);
        return root;
    }

    /// <summary>The content of the card. It flies to the hero's perks when the card is bought.</summary>
    static PerkUILinks Face()
    {
        var name = Text(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(-14, -28), Size = new(216, 58) }, "", Look.Body, TextAlign.Center);
        var stats = Text(new UIRect { AnchoredPosition = new(0, -64), Size = new(262, 0) }, "", Look.Small, TextAlign.Center);
        (stats.Require<Label>().Wraps, stats.Require<Label>().Height) = (false, 1);
        var cost = Caption(new UIRect { AnchoredPosition = new(18, 2), Size = new(70, 50) }, "");
        var price = new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, -26), Size = new(150, 66) };
        // Made apart from its picture because the links below take the rectangle itself as the
        // frame of a chosen card.
        var chosen = new UIRect { Fills = true };
        var face = new SceneObject("Face")
        {
            // The size is fixed, because the content leaves the card when it is bought.
            Components = { new UIRect { Size = s_size }, new Image { Picture = "interface/perk-card/face", TakesPointer = false } },
            Children =
            {
                name,
                stats,
                Plate(price, Icon(new UIRect { AnchoredPosition = new(-34, 2), Size = new(52, 52) }, "coin"), cost),
                Picture(chosen, "interface/perk-card/chosen"),
            },
        };
        // Apart from IconPlace, which is a plain position, each link points to the face or
        // something inside it. They stay valid when the face moves out of the card.
        return new()
        {
            BackGround = face.Require<Image>(), IconPlace = new(0, 41), Name = name.Require<Label>(), Description = stats.Require<Label>(),
            Frame = chosen, CardValue = price, costText = cost.Require<Label>(),
        };
    }

    /// <summary>A light that moves across the card.</summary>
    static SceneObject Gleam(UIRect line) => new("Gleam")
    {
        Components = { new UIRect { Fills = true, Size = new(-44, -44) }, new ClipArea() },
        Children =
        {
            new SceneObject("Line") { Angle = 20, Components = { line, new Image { Color = Color.White.WithAlpha(0.4f), TakesPointer = false } } },
        },
    };

    static SceneObject BuildInfo()
    {
        // The white pictures are placeholders for the tile and the icon on it; the window
        // component receives both images.
        var (tile, icon) = (
            Picture(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -104), Size = new(200, 200) }, "white"),
            Picture(new UIRect { Size = new(140, 140) }, "white"));
        tile.Children.Add(icon);
        var (name, rarity, about) = (
            Text(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -312), Size = new(600, 60) }, "", Look.Title, TextAlign.Center),
            Caption(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -368), Size = new(600, 44) }, ""),
            Text(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -412), Size = new(640, 40) }, "", Look.Small, TextAlign.Center));
        var stats = Caption(BelowName(560, 0), "", Look.Large, TextAlign.Left);
        // Lifts the text from -488 to -482, a little above the position of its backing. The text
        // is 560 wide and the backing 620, which leaves 30 on each side.
        stats.Require<UIRect>().AnchoredPosition += new Vector2(0, 6);
        var (backing, frame) = (BelowName(620, 42), new UIRect { AnchoredPosition = new(0, 58), Size = new(780, 574) });
        stats.Require<Label>().Height = 1;
        // Frame, backing and text are passed separately, because a longer text needs room in all
        // three.
        var window = new PerkModalWindow
        {
            perkBg = tile.Require<Image>(), perkIcon = icon.Require<Image>(), perkName = name.Require<Label>(), perkRarity = rarity.Require<Label>(),
            perkAbout = about.Require<Label>(), frame = frame, textBackground = backing, text = stats.Require<Label>(), openWindowSound = Sounds.Card,
        };
        // The backing comes before the text that lies on it. The close button needs the window
        // component, so that has to exist by now.
        var panel = Window(frame, "", tile, name, rarity, about, Plate(backing), stats, CloseButton(window.Close));
        var screen = Screen("Perk", ScreenOrder.Question, Backdrop(), panel);
        screen.Add(window);
        return screen;
    }

    /// <summary>An area below the name that grows downwards.</summary>
    static UIRect BelowName(float width, float height) =>
        new() { AnchorMin = Anchors.Top, AnchorMax = Anchors.Top, AnchoredPosition = new(0, -488), Size = new(width, height) };
}
