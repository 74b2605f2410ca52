using Fenholt.Practice;
using static Fenholt.Scenes.PracticeValues;

namespace Fenholt.Scenes;

/// <summary>What stands on the practice field, or can be put up there.</summary>
sealed class PracticeTown
{
    const float SignHeight = 3.4f;

    public PracticeTown()
    {
        (HallLine, LeftLine, RightLine) = (Line("practice-hall", Hall, 1), Line("practice-left", LeftWall + 2, -1), Line("practice-right", RightWall - 2, 1));
        TownHall = new TownHall { MaxHealth = 700, _addedCountOnLevelUp = 4 };
        var hall = Stage.Thing("buildings/town-hall-1", Hall, order: -10);
        hall.Components.Add([TownHall, new BoxCollider { Center = new(0, 3, 0), Size = new(8, 6, 1) }]);
        hall.Layer = CollisionLayers.Structure;

        Wall = Fence();
        var (otherWall, tower, upgrades) = (Fence(), new Tower { MaxHealth = TowerHealth }, new UpgradesManager());
        LeftPlace = Place("Left wall", LeftWall, Wall.Object, Wall, DataStrings.Structures.barricade);
        Place("Right wall", RightWall, otherWall.Object, otherWall, DataStrings.Structures.barricade);
        TowerPlace = Place("Tower", PracticeValues.Tower, Climbable(tower), tower, DataStrings.Structures.tower);
        Root.Children.Add([hall, new SceneObject("Upgrades") { Components = { upgrades, new UpgradeInstaller { upgradesManager = upgrades } } }]);
    }

    public DefenceLine HallLine { get; }
    public DefenceLine LeftLine { get; }
    public DefenceLine RightLine { get; }
    public TownHall TownHall { get; }
    public Barricade Wall { get; }
    public BuildPlace LeftPlace { get; }
    public BuildPlace TowerPlace { get; }
    public SceneObject Root { get; } = new("Practice town");

    /// <summary>Where no bushes may grow.</summary>
    public static (float From, float To)[] Grounds =>
    [
        .. new[] { LeftWall, PracticeValues.Tower, RightWall, PracticeValues.Exit }.Select(static x => (x - 3, x + 3)),
        (Hall - 6, Hall + 6),
        (PracticeValues.Butts - 2, PracticeValues.Butts + 11),
    ];

    DefenceLine Line(string id, float x, int side)
    {
        var ground = new BoxCollider { IsTrigger = true, Center = new(side, 1.5f, 0), Size = new(4, 3, 1) };
        var group = new RecruitsStacking
        {
            stackOffset = TownValues.FrontOfLine,
            offsetBetweenFrontRecruits = TownValues.FrontOfLine,
            stackingTrackCollider = ground,
        };
        var line = new DefenceLine { defenceLineId = id, unitsDefenceGroup = group };
        Root.Children.Add(new SceneObject(id)
        {
            Position = new(x, Landscape.Ground, 0),
            Layer = CollisionLayers.Zone,
            Components = { ground, group, line, new DefenceStackInteractionZone { stacking = group } },
        });
        return line;
    }

    BuildPlace Place(string name, float x, SceneObject structure, Base itself, string price)
    {
        structure.Active = false;
        var buy = PayPoint.Build(
            price,
            price == DataStrings.Structures.tower ? Phrase.Of("building.tower") : Phrase.Of("building.barricade"),
            SignHeight,
            reach: 5,
            seenFrom: 5);
        var dust = Pieces.Burst("effects/particles/leaf", 24, 7);
        var mark = new SpriteRenderer
        {
            Picture = $"{(price == DataStrings.Structures.tower ? "buildings/tower-1" : "buildings/barricade-1")}/plot",
            Layer = SortingLayer.Ground,
            Order = -10,
            HasRim = true,
            Enabled = false,
        };
        var place = new BuildPlace
        {
            currentBase = itself, baseBuildZonePool = Templates.PracticeSite, buyFunc = buy, buildPlaceSprites = [mark], appearVFX = dust,
        };
        var (with, without) = (new WithBaseState { buildPlace = place }, new WithoutBaseState { buildPlace = place });
        (with.withoutState, without.withState) = (without, with);
        var mind = Pieces.Mind(with, without);
        Root.Children.Add(new SceneObject(name)
        {
            Position = new(x, Landscape.Ground, 0),
            Components = { place, mind, mind.allPossibleStates },
            Children =
            {
                structure, buy.Object, new SceneObject("Dust") { Position = new(0, 1, 0), Components = { dust } },
                new SceneObject("Mark") { Scale = new(x < Hall ? -1 : 1, 1, 1), Components = { mark } },
            },
        });
        return place;
    }

    /// <summary>A simple wall turns itself outward; its drawing looks the other way.</summary>
    static Barricade Fence()
    {
        var rig = new Rig { Figure = "buildings/barricade-1", Layer = SortingLayer.Ground, Order = -5, HasRim = true };
        var looks = new BuildingLayer { rig = rig };
        var stages = new SpriteStage
        {
            stages = [null, null, null],
            onSpriteChange = [[() => looks.Show(BuildingLook.Whole)], [() => looks.Show(BuildingLook.Damaged)], [() => looks.Show(BuildingLook.VeryDamaged)]],
        };
        var (wall, near, shake) = (new Barricade { MaxHealth = WallHealth }, new LightWeightSpotRange { layers = [CollisionLayers.Enemy] }, new Shake());
        var repair = new BaseRepair { baseToRepair = wall, baseEnemySpotRange = near, healValue = RepairedEachSecond };
        var friends = new LightWeightSpotRange { layers = [CollisionLayers.Unit] };
        var figure = new SceneObject("Figure") { Scale = new(-1, 1, 1), Components = { rig, looks, stages, new SpriteRenderer() } };
        shake.objectToShake = figure;
        _ = new SceneObject("Wall")
        {
            Layer = CollisionLayers.Structure,
            Components = { wall, new StagingDestruction(), shake, new BoxCollider { Center = new(0, 1.6f, 0), Size = new(3, 3.2f, 1) } },
            Children =
            {
                figure, Pieces.Range("Enemies", near, width: 12, height: 4), Pieces.Range("Friends", friends, width: 6, height: 3),
                new SceneObject("Repair") { Components = { repair, new Menders { repair = repair, friends = friends } } },
            },
        };
        return wall;
    }

    static SceneObject Climbable(Tower tower)
    {
        const string figure = "buildings/tower-1";
        var front = BuildingTemplates.Layer("Front", figure, 10, BuildingTemplates.Parapet.Contains);
        var back = BuildingTemplates.Layer("Back", figure, -10, static part => !BuildingTemplates.Parapet.Contains(part));
        var damage = new StagedDestructionObjects { structureForeground = front.Require<BuildingLayer>(), structureBackground = back.Require<BuildingLayer>() };
        SceneObject[] places = [new("Place") { Position = new(-0.7f, 4, 0) }, new("Place") { Position = new(0.7f, 4, 0) }];
        (tower.stagedObjects, tower.equipPoint, tower.PlacesCapacity) = (damage, [.. places.Select(static place => place.Transform)], places.Length);
        return new("Tower")
        {
            Layer = CollisionLayers.Structure,
            Components = { tower, damage, new BoxCollider { Center = new(0, 3, 0), Size = new(3, 6, 1) } },
            Children =
            {
                back, front, places, Stage.Lamp(0, 3, 7),
                new SceneObject("Stairs")
                {
                    Layer = CollisionLayers.Zone,
                    Components =
                    {
                        new BoxCollider { IsTrigger = true, Center = new(0, 1.5f, 0), Size = new(3, 3, 1) },
                        new ClimbZone { structure = tower, maxRecruits = places.Length, _interactionPriority = 4 },
                    },
                },
            },
        };
    }

    /// <summary>Where a simple structure is put up, by whoever is sent there.</summary>
    public static SceneObject Site() => ScaffoldTemplate.Site(width: 4, seconds: 8, 0);
}
