/*
 * Builds the whole settlement in one constructor and hangs it under a single root object. Place
 * makes each building, gives it an id and records it in _buildings, the list that the indexer,
 * Grounds and Keys read. The order in the constructor therefore matters: buildings come first,
 * then the lines and decorations that refer to them, and Keys after all buildings, because it
 * compares their positions. Later, handlers bound to building states reveal the outer building
 * sites and put up the banners.
 */
using static Fenholt.Scenes.TownValues;

namespace Fenholt.Scenes;

/// <summary>The settlement, with its buildings and defence lines.</summary>
public sealed class Town
{
    /// <summary>
    /// Added on both sides in Grounds, so a building with a 6 wide collider at x = 10 keeps 6 to 14
    /// clear.
    /// </summary>
    const float Margin = 1;

    static readonly AnimatorController s_flutter = new() { States = { new AnimatorState("Flutter", BuildingClips.Flutter) } };

    readonly List<Building> _buildings = [];
    readonly SceneObject _root = new("Town");

    public Town()
    {
        var hall = Place(BuildingKinds.TownHall, "townhall-1", Hall);
        // Furthest first, as Line expects: -29.2, -25, then -20.5. The hall belongs to neither
        // side.
        Building[] left =
        [
            Place(BuildingKinds.Barricade, "barricade-left-2", OuterLeft, facesLeft: true),
            Place(BuildingKinds.Barricade, "barricade-left-1", InnerLeft, facesLeft: true),
            Place(BuildingKinds.Tower, "tower-left-1", TowerLeft, facesLeft: true),
        ];
        Building[] right =
        [
            Place(BuildingKinds.Barricade, "barricade-right-2", OuterRight),
            Place(BuildingKinds.Barricade, "barricade-right-1", InnerRight),
            Place(BuildingKinds.Tower, "tower-right-1", TowerRight),
        ];
        Place(BuildingKinds.Tent, "tent-left-1", TentLeft);
        Place(BuildingKinds.Tent, "tent-right-1", TentRight);
        // Kinds without a StandsAt are skipped here. The others get their type plus "-1" as id,
        // and the lookups of laboratory-1, lab_shop-1 and forge-1 below work only after this loop.
        foreach (var kind in BuildingKinds.All)
            if (kind.StandsAt is { } x)
                Place(kind, $"{kind.Type}-1", x);
        this["laboratory-1"].Require<Laboratory_IdleState>().KeepClosed(((ProductionBase)this["lab_shop-1"]).interactionZone.Require<Collider>());
        // Hidden sites still go through Place, so they count in Buildings, Grounds and Keys, and
        // their ground is kept free from the start.
        OuterTowers =
        [
            Hidden(Place(BuildingKinds.OuterTower, "tower-left-2", OuterTowerLeft, facesLeft: true)),
            Hidden(Place(BuildingKinds.OuterTower, "tower-right-2", OuterTowerRight)),
        ];

        // The three hall lines get no buildings, so their BasesInLine is empty. They stand at 0,
        // -7 and 7.
        HallLine = Line("line-hall", Hall, side: 1);
        LeftHallLine = Line("line-hall-left", Hall - HallSides, side: -1);
        RightHallLine = Line("line-hall-right", Hall + HallSides, side: 1);
        LeftLine = Line("line-left", InnerLeft, side: -1, left);
        RightLine = Line("line-right", InnerRight, side: 1, right);

        MainHall = hall;
        foreach (var x in LampPosts) _root.Children.Add(LampPost(x));
        _root.Children.Add(OuterQuarter(this["forge-1"]));
        _root.Children.Add(Banners(hall));
        _root.Children.Add(new SceneObject("Upgrades") { Components = { Upgrades, new UpgradeInstaller(Upgrades) } });
        _root.Children.Add(Keys());
    }

    public Building MainHall { get; }
    public IReadOnlyList<Building> Buildings => _buildings;

    /// <summary>The target of enemies, and the place for defenders when all walls have fallen.</summary>
    public DefenceLine HallLine { get; }
    public DefenceLine LeftHallLine { get; }
    public DefenceLine RightHallLine { get; }
    public DefenceLine LeftLine { get; }
    public DefenceLine RightLine { get; }
    public UpgradesManager Upgrades { get; } = new();

    /// <summary>The sign above the building that is nearest to the hero.</summary>
    public BuildingSign Sign { get; } = new()
    {
        buildingName = new() { Style = new() { Size = 0.62f }, Order = 5 },
        purpose = new() { FontSize = Look.Small, Color = Look.Cream, Wraps = true },
    };

    /// <summary>Building sites that an upgrade makes available.</summary>
    public SceneObject[] OuterTowers { get; }

    /// <summary>Areas without bushes.</summary>
    public (float From, float To)[] Grounds =>
        [.. _buildings.Select(static building => (building, Width: ((BoxCollider)building.enemyDetectionCollider!).Size.X))
            .Select(static site => (site.building.Position.X - site.Width / 2 - Margin, site.building.Position.X + site.Width / 2 + Margin))];

    public IEnumerable<SceneObject> Roots => [_root];

    /// <summary>
    /// Returns the first exact match. An unknown id yields null in spite of the return type, so
    /// renaming an id means changing its lookups in the constructor and in Troop.SettleIn.
    /// </summary>
    public Building this[string id] => _buildings.Find(building => building.Require<BuildingInitializer>().structureID == id)!;

    /// <summary>
    /// The id becomes both the object's name and the structureID that the indexer searches for, so
    /// it must be unique: with two equal ids only the building placed first would be found.
    /// </summary>
    Building Place(BuildingKind kind, string id, float x, bool facesLeft = false)
    {
        var place = kind.Build();
        place.Name = id;
        place.Transform.LocalPosition = new(x, Landscape.Ground, 0);
        if (facesLeft) place.Transform.LocalScale = new(-1, 1, 1);
        place.Require<BuildingInitializer>().structureID = id;
        _root.Children.Add(place);
        _buildings.Add(place.Require<Building>());
        return _buildings[^1];
    }

    /// <summary>A hidden building site. It stays visible on later days if a construction was started there.</summary>
    static SceneObject Hidden(Building place)
    {
        place.Object.Active = false;
        place.onStateChanged.Bind(state =>
        {
            if (state != Building.State.NotConstructed) place.Object.SetActive(true);
        });
        return place.Object;
    }

    /// <summary>Shows the buttons of the nearest building only.</summary>
    SceneObject Keys()
    {
        var panels = _buildings.ConvertAll(static building => building.Require<BuildingInitializer>().buildingActsPanel!);
        foreach (var panel in panels)
        {
            // The panel itself is left out, or the result would be 0. Min fails on an empty
            // sequence, but the constructor places several buildings.
            var nearest = panels.Where(other => other != panel).Min(other => MathF.Abs(other.building.Position.X - panel.building.Position.X));
            // Half the distance to the neighbour keeps the ranges of two panels from overlapping.
            // The left walls at -29.2 and -25 are 4.2 apart, so neither range exceeds 2.1, while a
            // building whose nearest neighbour is 12 away gets the limit of 4.5.
            panel.dynamicAppear.distanceToCameraToShow = MathF.Min(PanelsShowWithin, nearest / 2);
        }
        var hint = ActionsPanelTemplate.KeyHint(isSpare: true);
        var (toLeft, toRight) = (ActionsPanelTemplate.WayBeside(hint, -1), ActionsPanelTemplate.WayBeside(hint, 1));
        return new SceneObject("PanelKeys")
        {
            Components =
            {
                new PanelKeys
                {
                    panels = [.. panels], hint = hint, hintPlace = new(0, 0.85f, 0), useKey = hint.Require<UseKeyHint>().cap.Object, toLeft = toLeft,
                    toRight = toRight, sign = Sign,
                },
            },
            Children =
            {
                hint,
                new SceneObject("Sign")
                {
                    Active = false,
                    Components = { Sign, Sign.buildingName, new OverlapGuard { left = RowOfButtons, right = RowOfButtons } },
                },
            },
        };
    }

    /// <param name="side">-1 for the left side, 1 for the right one.</param>
    /// <param name="buildings">Starting with the furthest.</param>
    DefenceLine Line(string id, float x, int side, params Building[] buildings)
    {
        // The zone is 4 wide and shifted by 1 towards the given side. For line-left at -25 it
        // covers -28 to -24, and for line-right at 26 it covers 25 to 29.
        var ground = new BoxCollider { IsTrigger = true, Center = new(side, 1.5f, 0), Size = new(4, 3, 1) };
        var group = new RecruitsStacking { stackOffset = OnWall, offsetBetweenFrontRecruits = BeforeWall, stackingTrackCollider = ground };
        var line = new DefenceLine { defenceLineID = id, BasesInLine = [.. buildings], stacking = group };
        _root.Children.Add(new SceneObject(id)
        {
            Position = new(x, Landscape.Ground, 0),
            Layer = CollisionLayers.Zone,
            Components = { ground, group, line, new DefenceStackInteractionZone { Stacking = group } },
        });
        return line;
    }

    /// <summary>Lamps and a fence outside the walls. They appear when the town has grown.</summary>
    static SceneObject OuterQuarter(Building widens)
    {
        SceneObject[] lamps = [.. OuterLampPosts.Select(LampPost)];
        // Kept as an array because Fence builds new objects each time it is enumerated, and the
        // sprites that rise must belong to the same pieces that become children below.
        SceneObject[] pieces = [.. Fence(FenceLeft, OuterLeft), .. Fence(OuterRight, FenceRight)];
        var fence = new AppearFromGroundOnStart
        {
            spritesToAppear = [.. pieces.Select(static piece => piece.Require<SpriteRenderer>())],
            _duration = FenceRises, _scaleModifier = 1, _shakeStrength = 0.1f, _underGroundOffset = -3, _positionEase = new() { (0, 0), (0.7, 1.1), (1, 1) },
        };
        return new SceneObject("OuterQuarter")
        {
            Components = { fence, new TownExpandModule { buildingThatInvokesTownExpand = widens, fence = fence, thingsThatActivatesOnExpand = lamps } },
            Children = { lamps, pieces },
        };
    }

    /// <summary>Banners that appear when the town hall has been upgraded.</summary>
    static SceneObject Banners(Building hall)
    {
        // The array keeps the order of BannerPoles, nearest to the hall first, and the banners
        // stay inactive until ShowsInTurn brings them up.
        var banners = Array.ConvertAll(BannerPoles, static x => new SceneObject("Banner")
        {
            Active = false,
            Position = new(x, Landscape.Ground, 0),
            Components =
            {
                new Rig { Figure = "props/banner", Layer = SortingLayer.Ground, Order = -6, HasRim = true },
                new Animator { Controller = s_flutter },
            },
        });
        var level = new ShowsInTurn { _levelObjects = banners, _waitBetweenStrcutures = BannerEvery };
        hall.onStateChanged.Bind(state =>
        {
            // A new hall of level 1 brings no banners, and neither does an upgrade while its state
            // does not count as standing.
            if (hall.level > 1 && state.Stands()) level.AdvanceLevel();
        });
        return new SceneObject("Banners") { Components = { level }, Children = { banners } };
    }

    static IEnumerable<SceneObject> Fence(float from, float to)
    {
        // x is the middle of a piece, and only the middle is checked against the end. From 30.2 to
        // 60 this gives ten pieces, the last centred on 59.65 and reaching 61.2, so a fence can
        // pass its end by up to half a piece.
        for (var x = from + FencePiece / 2; x < to; x += FencePiece)
            yield return new SceneObject("Fence")
            {
                Position = new(x, Landscape.Ground, 0),
                Components =
                {
                    new SpriteRenderer { Picture = "props/fence-1/whole", Layer = SortingLayer.Ground, Order = -20, HasRim = true },
                    new AudioSource { Clip = Sounds.FencePost.RandomClip, Group = SoundGroups.Sounds },
                },
            };
    }

    internal static SceneObject LampPost(float x)
    {
        var glow = new SceneObject("Glow") { Components = { new PartLink { Part = "glow-lamp", ShowsPart = true }, BuildingTemplates.Wick() } };
        var post = new Rig { Figure = "props/lamp-post", Layer = SortingLayer.Ground, Order = -5, HasRim = true };
        post["glow-lamp"].Visible = false;
        return new SceneObject("LampPost")
        {
            Position = new(x, Landscape.Ground, 0),
            Scale = new(x < 0 ? -1 : 1, 1, 1),
            Components = { post },
            Children =
            {
                new SceneObject("Lamp")
                {
                    // The offset is mirrored with the post, so the light hangs on the side away
                    // from the hall: at 7.96 for a post at 7.2, and at -18.66 for one at -17.9.
                    Position = new(0.76f, 2.76f, 0),
                    Components =
                    {
                        new PointLight { OuterRadius = 9 },
                        new LightShakeAnimation { lightShaking = BuildingTemplates.Flicker },
                        new TimedLight { fireSounds = glow },
                    },
                    Children = { glow },
                },
            },
        };
    }
}
