/*
 * Builds the counters and connects them to the views that update them. The constructor makes the
 * plates, then the screen, then the views, and finally Root, which holds the views and the screen.
 * Counter and Level return rects and labels along with their objects, and the views receive these
 * same instances.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The counters in the upper left corner: coins, gems, pigs and the hero's level. They exist as long as the program.</summary>
public sealed class ResourceCounters
{
    /// <summary>
    /// An icon of 88 is 12 higher than its plate of 76, so it stands out beyond the plate.
    /// </summary>
    const float Left = 64, Top = -24, PlateHeight = 76, IconSize = 88, StarSize = 56;

    public ResourceCounters()
    {
        // Offsets count from Left, so the gem plate lies at 64 + 270 = 334. A wider plate does not
        // push the next one away: the offsets have to be changed by hand.
        var (coins, gems) = (Counter("coin", 0, 200), Counter("gem", 270, 160));
        var pigs = Counter("pig", 500, 190);
        var (star, level, progress) = Level();
        var root = Area(new UIRect { Fills = true }, coins.Plate, gems.Plate, pigs.Plate, star.Object);
        root.Name = "Counters";
        // Needs no size, because it only serves as parent and canvas for the views. It comes after
        // root and so is drawn in front of the counters.
        var landing = Area(new UIRect { Size = Vector2.Zero });
        var screen = Screen("Resource counters", ScreenOrder.Counters, root, landing);

        Resources = new UserResourcesView { animParent = landing, resourceConfigs = [FlyingResources.Coins, FlyingResources.Gems] };
        var levelView = new UserLevelView
        {
            currentLevelText = level, progressImage = progress, resourceConfig = FlyingResources.Experience, canvas = landing,
            levelUpSounds = Sounds.LevelUp,
        };
        // The experience icon gets no count, because the level's text and bar belong to levelView.
        Interface = new UserInterface
        {
            canvas = screen.Require<Canvas>(),
            userInterface = root,
            userResourcesView = Resources,
            userLevelView = levelView,
            Pigs = new PigsCountDisplay { RootTransform = pigs.Plate.Require<UIRect>(), CountDisp = pigs.Number },
            IconList =
            [
                new InterfaceIcon { Type = ResourceType.Coins, IconRect = coins.Icon, count = coins.Number },
                new InterfaceIcon { Type = ResourceType.Gems, IconRect = gems.Icon, count = gems.Number },
                new InterfaceIcon { Type = ResourceType.Expirience, IconRect = star },
            ],
        };
        // The installer must get the same two instances that are components here.
        Root = new SceneObject("User interface")
        {
            Components = { Interface, Resources, levelView, new UserInterfaceInstaller { _userInterface = Interface, _userResourcesView = Resources } },
            Children = { screen },
        };
    }

    public UserInterface Interface { get; }
    public UserResourcesView Resources { get; }
    public SceneObject Root { get; }

    static (SceneObject Plate, UIRect Icon, Label Number) Counter(string icon, float x, float width)
    {
        // Shifts the icon left by half its width, 44, so that it straddles the plate's edge.
        var rect = new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(-IconSize / 2, 2), Size = new(IconSize, IconSize) };
        // The size is relative to the plate: a width of 200 leaves 200 - 72 = 128 for the number.
        // The shift of 16 keeps it clear of the icon.
        var number = Caption(new UIRect { Fills = true, AnchoredPosition = new(16, 2), Size = new(-72, 0) }, "0", Look.Large);
        var plate = Plate(
            new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(Left + x, Top), Size = new(width, PlateHeight) },
            Icon(rect, icon),
            number);
        return (plate, rect, number.Require<Label>());
    }

    /// <summary>
    /// The returned star is the rect of the whole level plate. Bar and icon are its children, so
    /// star.Object gives the constructor everything at once.
    /// </summary>
    static (UIRect Star, Label Level, Image Progress) Level()
    {
        // Keeps the bar low, because the titles of large windows reach up to it.
        var star = new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(Left - StarSize / 2, Top - PlateHeight + 2), Size = new(StarSize, StarSize) };
        var level = Caption(new UIRect { Fills = true, AnchoredPosition = new(12, 2), Size = new(-44, 0) }, "", Look.Small);
        // The bar begins at 56 - 20 = 36, under the star, which is added after it and covers its
        // left end.
        var bar = Bar(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(StarSize - 20, 0), Size = new(186, 36) }, Look.Gold, out var progress);
        bar.Children.Add(level);
        var plate = new SceneObject("Level") { Components = { star }, Children = { bar, Icon(new UIRect { Fills = true }, "star") } };
        return (plate.Require<UIRect>(), level.Require<Label>(), progress);
    }
}
