/*
 * Builds the hall, the defence lines, the purchasable walls and tower, and a spare site, and
 * gathers them under one root object. The constructor does this in one pass and keeps as
 * properties the parts that the rules and quests refer to. Line and Place add what they make to
 * Root themselves, while the remaining helpers are static and return objects for the constructor
 * to add. Laboratory, Tent and Site need no instance of the town. They build complete construction
 * sites, the first two through Raised, which joins payment, construction and the finished house.
 */
using Fenholt.Practice;
using static Fenholt.Scenes.PracticeValues;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The buildings of the practice field, and the sites for further ones.</summary>
sealed class PracticeTown
{
    /// <summary>
    /// Used for the signs of the places in the town as well as for those of the laboratory and the
    /// tent.
    /// </summary>
    const float SignHeight = 3.4f;
    /// <summary>
    /// Sets both the number of stakes on a site and the middle around which they are spread.
    /// </summary>
    const int Stakes = 6;

    /// <summary>
    /// Root is created by its initializer before this body runs. Line and Place depend on that,
    /// because they add children to it from the first statement on.
    /// </summary>
    public PracticeTown()
    {
        (HallLine, LeftLine, RightLine) = (Line("practice-hall", Hall, 1), Line("practice-left", LeftWall + 2, -1), Line("practice-right", RightWall - 2, 1));
        TownHall = SimpleStructures.Hall();
        TownHall.Transform.LocalPosition = new(Hall, Landscape.Ground, 0);
        // The wall has to exist before the place that sells it. It is kept as a property because
        // the quests pass it on to the exit check.
        Wall = SimpleStructures.Wall();
        var (otherWall, tower, upgrades) = (SimpleStructures.Wall(), SimpleStructures.Tower(), new UpgradesManager());
        LeftPlace = Place("Left wall", LeftWall, Wall.Object, Wall, DataStrings.Structures.barricade);
        RightPlace = Place("Right wall", RightWall, otherWall.Object, otherWall, DataStrings.Structures.barricade);
        TowerPlace = Place("Tower", PracticeValues.Tower, tower.Object, tower, DataStrings.Structures.tower);
        (SpareGround, var ground) = Spare();
        // What appears after a purchase is decided here: the lamps come with the left wall and the
        // spare ground with the right one. The choice panel is added separately, so it is not a
        // child of the ground that starts inactive.
        Root.Children.Add(
            [
                TownHall.Object,
                Flag(),
                Quiet(),
                End(Left, BlockDirection.Left),
                End(Right, BlockDirection.Right),
                // The lamps show the way to the wall at night.
                Grown(LeftPlace, Array.ConvertAll(Lamps, Town.LampPost)),
                Grown(RightPlace, ground),
                SpareGround.panel,
                new SceneObject("Upgrades") { Components = { upgrades, new UpgradeInstaller(upgrades) } },
            ]);
    }

    public DefenceLine HallLine { get; }
    public DefenceLine LeftLine { get; }
    public DefenceLine RightLine { get; }
    public TownHall TownHall { get; }
    /// <summary>
    /// The left wall, which is the structure of LeftPlace. The right one is reachable only through
    /// its place.
    /// </summary>
    public Barricade Wall { get; }
    public BuildPlace LeftPlace { get; }
    public BuildPlace RightPlace { get; }
    public BuildPlace TowerPlace { get; }
    /// <summary>
    /// Its panel is a child of Root, while its ground belongs to the group that appears with the
    /// right wall.
    /// </summary>
    public BuildingPlace SpareGround { get; }
    public SceneObject Root { get; } = new("Practice town");

    /// <summary>Areas without bushes.</summary>
    public static (float From, float To)[] Grounds =>
    [
        .. new[] { LeftWall, PracticeValues.Tower, RightWall, PracticeValues.Exit, PracticeValues.SpareGround }.Select(static x => (x - 3, x + 3)),
        (Hall - 6, Hall + 6),
        (PracticeValues.ArcheryRange - 2, PracticeValues.ArcheryRange + 11), (Acorns - 4, Rubbish + 5), (Stall - 3, Stall + 3),
    ];

    /// <summary>A banner whose colour shows the time: gold by day, crimson at sunset, blue by night.</summary>
    static SceneObject Flag()
    {
        var flag = Stage.Thing("props/banner", Hall + 5.4f, order: -9);
        // The chained assignment leaves the same material in the rig and in the variable. The
        // controller recolours this instance, and so the banner; a second material would have no
        // effect on it.
        var cloth = flag.Require<Rig>().Material = new() { Color = Look.Gold, Lerp = 0.55f };
        var tint = new BackgroundMaterialController { backgroundMaterial = cloth };
        flag.Components.Add([tint, new TellsHour { tint = tint }]);
        return flag;
    }

    /// <summary>Objects that appear when the structure has been built.</summary>
    static SceneObject Grown(BuildPlace place, params SceneObject[] things)
    {
        // The objects are hidden before the group is created. They are listed twice on purpose: as
        // children, which puts them into the scene, and as level objects, which lets TownLevel
        // show them.
        foreach (var thing in things) thing.Active = false;
        return new("Stage of the field")
        {
            Components = { new TownLevel { StructureForAdvancing = place, _levelObjects = things, _waitBetweenStrcutures = 0.7f } },
            Children = { things },
        };
    }

    /// <summary>Silences the birds under the roof of the town hall.</summary>
    static SceneObject Quiet()
    {
        // The range reacts to the player's layer alone, so pigs and enemies below the roof do not
        // cause the silence.
        var range = Pieces.Range("Roof", new LightWeightSpotRange { layers = [CollisionLayers.Player] }, width: 5, height: 4);
        range.Add(new NoOvervorldSoundsZone());
        return range;
    }

    /// <summary>Stops the hero at the end of the field.</summary>
    static SceneObject End(float x, BlockDirection way) => new("End")
    {
        Position = new(x * 0.9f, Landscape.Ground, 0),
        Layer = CollisionLayers.Sense,
        Components =
        {
            new BoxCollider { IsTrigger = true, Center = new(0, 2, 0), Size = new(2, 4, 1) }, new PlayerMoveBlocker { blockDirection = way },
        },
    };

    /// <summary>
    /// Passes the changes of the day on to the banner. It sits on the banner beside the controller
    /// it drives.
    /// </summary>
    sealed class TellsHour : Component
    {
        static readonly Color s_night = Color.Hex("#4f72c8");

        public required BackgroundMaterialController tint;

        /// <summary>
        /// The events are static and outlive the scene, so each subscription needs its counterpart
        /// in OnDisabled. Otherwise they would keep this component alive and call it after the
        /// field is gone.
        /// </summary>
        protected override void OnEnabled()
        {
            DayNightCycle.onDay += Dawn;
            DayNightCycle.onSunset += Dusk;
            DayNightCycle.onNight += Night;
        }

        protected override void OnDisabled()
        {
            DayNightCycle.onDay -= Dawn;
            DayNightCycle.onSunset -= Dusk;
            DayNightCycle.onNight -= Night;
        }

        /// <summary>
        /// Day sets the colour directly, while the other two run a change from the preceding
        /// colour. They therefore expect the order of day, sunset and night.
        /// </summary>
        void Dawn() => tint.SetMaterialColor(Look.Gold);
        void Dusk() => tint.ChangeMaterialColorFromDayToSunset(Look.Crimson);
        void Night() => tint.ChangeMaterialColorFromSunsetToNight(s_night);
    }

    /// <summary>
    /// Side moves the collider by one unit, and its width is 4. The left line stands at LeftWall +
    /// 2 with side -1, so its ground reaches from LeftWall - 1 to LeftWall + 3. The right line
    /// mirrors this.
    /// </summary>
    DefenceLine Line(string id, float x, int side)
    {
        var ground = new BoxCollider { IsTrigger = true, Center = new(side, 1.5f, 0), Size = new(4, 3, 1) };
        var group = new RecruitsStacking
        {
            stackOffset = TownValues.OnWall,
            offsetBetweenFrontRecruits = TownValues.BeforeWall,
            stackingTrackCollider = ground,
        };
        // The line and the interaction zone share one group of recruits, so pigs sent to the zone
        // are counted in the line that the rules know.
        var line = new DefenceLine { defenceLineID = id, stacking = group };
        Root.Children.Add(new SceneObject(id)
        {
            Position = new(x, Landscape.Ground, 0),
            Layer = CollisionLayers.Zone,
            Components = { ground, group, line, new DefenceStackInteractionZone { Stacking = group } },
        });
        return line;
    }

    /// <summary>
    /// The structure and the base are two views of one building: its object and its component. The
    /// price id also chooses the words and the picture, and any id other than the tower's is
    /// treated as a wall.
    /// </summary>
    BuildPlace Place(string name, float x, SceneObject structure, Base itself, string price)
    {
        // The building exists from the start but is hidden, so that others can refer to it before
        // it has been bought.
        structure.Active = false;
        var buy = PayPoint.Build(
            price,
            price == DataStrings.Structures.tower ? Phrase.Of("building.tower") : Phrase.Of("practice.sign-wall"),
            SignHeight,
            reach: 5,
            seenFrom: 5);
        var dust = Pieces.Burst("effects/particles/leaf", 24, 7);
        // The plot starts disabled. It is handed to the place, which holds the sprites of the
        // ground.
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
            CurrentBase = itself, baseBuildZonePool = Templates.PracticeSite, buyFunc = buy, buildPlaceSprites = [mark], appearVFX = dust,
        };
        // The two states lead to each other, so neither can receive the other in its initializer.
        // Both are made first and linked afterwards.
        var (with, without) = (new WithBaseState { buildPlace = place }, new WithoutBaseState { buildPlace = place });
        (with.withoutState, without.withState) = (without, with);
        var mind = Pieces.Mind(with, without);
        // Place, mind and states share one object. The plot is mirrored for places to the left of
        // the hall, so both sides face the same way relative to it.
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

    /// <summary>A site for one of two buildings. The player chooses.</summary>
    static (BuildingPlace Place, SceneObject Ground) Spare()
    {
        var plot = new SpriteRenderer { Picture = "buildings/laboratory-1/plot", Layer = SortingLayer.Ground, Order = -10, HasRim = true };
        // The panel is null for a moment only: its buttons refer to the place, so the place has to
        // be made first. The next statement fills it in.
        var place = new BuildingPlace { buildings = [Templates.PracticeLaboratory, Templates.PracticeTent], panel = null! };
        // The numbers 0 and 1 follow the order of the buildings above, so a change there has to be
        // repeated here. The buttons are 340 wide and centred at -185 and 185, which leaves a gap
        // of 30 between them.
        place.panel = Screen("Choice", ScreenOrder.Choice, Panel(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 500), Size = new(820, 250) },
            Phrase.Of("practice.choose"), Choice(-1, Phrase.Of("building.laboratory"), 0), Choice(1, Phrase.Of("building.tent"), 1),
            KeyCap.Build(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, -6), Size = new(46, 46) }, "use")));
        place.panel.Add(new DisableOnStart());
        return (place, new("Spare ground")
        {
            Position = new(PracticeValues.SpareGround, Landscape.Ground, 0),
            Layer = CollisionLayers.Zone,
            Components = { Pieces.Ground(5), place, plot },
        });

        // The place is captured by the lambda and used when the button is pressed, not while the
        // panel is being built.
        SceneObject Choice(int side, Phrase name, int number) => Button(
            new UIRect
            {
                Anchor = Anchors.Bottom, AnchoredPosition = new(side * 185, 50), Size = new(340, 92),
            }, name, () => place.PlaceBuildZone(number));
    }

    /// <summary>Has two potions on its shelf, and teaches a trade to pigs that enter.</summary>
    public static SceneObject Laboratory()
    {
        // One audio manager is used by the school and added to the outer site, so it does not
        // depend on the door being active.
        var voice = new AudioManager();
        var dust = DustTemplates.Cloud(20, (0.8f, 1.6f), new(2, 2));
        var school = new InstrumentsProductionBuilding
        {
            recruitsToChangeTo = Pupils, changeParticles = dust, audioMag = voice, changeClip = Sounds.Clothes,
        };
        // Contains everything that works only in a finished laboratory, the teaching zone and the
        // shelf. It stays inactive until the callback below opens it.
        var door = new SceneObject("Door")
        {
            Active = false, Layer = CollisionLayers.Zone,
            Components =
            {
                Pieces.Ground(3), school, dust,
                new LaboratoryInteractionZone { maxRecruits = 1, interactionPriority = 3 },
            },
            Children =
            {
                Pieces.Place(0),
                new SceneObject("Shelf")
                {
                    Layer = CollisionLayers.Zone,
                    Components = { new BoxCollider { IsTrigger = true, Center = new(0, 1, 0), Size = new(3, 1, 1) }, new AlchemyStandInteractionZone() },
                },
            },
        };
        // The callback runs after construction, long after the door has been added to the site
        // further down. It puts out the potions and then opens the door.
        var site = Raised(DataStrings.Structures.laboratory, Phrase.Of("building.laboratory"), "buildings/laboratory-1", finished =>
        {
            Fill(finished);
            door.SetActive(true);
        });
        site.Components.Add([.. Pieces.Heard(voice)]);
        site.Children.Add(door);
        return site;
    }

    static void Fill(BuildZone site)
    {
        // The potions are created in the running scene, one unit to each side of the site: at 19
        // and 21 for a site at 20. The site has to be in a scene by then, which holds when its
        // construction ends.
        foreach (var x in (float[])[-1, 1]) site.Object.Scene!.Create(Templates.Potion, site.Position + new Vector3(x, 0, 0));
    }

    /// <summary>Adds beds for two pigs.</summary>
    public static SceneObject Tent() => Raised(
        DataStrings.Structures.tent, Phrase.Of("building.tent"), "buildings/tent-1",
        static site => site.Object.Scene!.Find<UserDataAccessService>()!.CurrentMap!.units.SpareBeds += 2);

    /// <summary>A building that has to be paid for before its construction starts.</summary>
    static SceneObject Raised(string price, Phrase name, string picture, Action<BuildZone> finished)
    {
        // The pay point is switched on at once and switched off by its own purchase, so it cannot
        // be paid twice.
        var purchase = PayPoint.Build(price, name, SignHeight, reach: 5, seenFrom: 5);
        purchase.Object.Active = true;
        purchase.onBought.Bind(() => purchase.Object.SetActive(false));
        // The zone takes 10 to build and has two scaffolds, 1.4 to either side of the middle.
        var site = ScaffoldTemplate.Site(
            width: 5, [-1.4f, 1.4f], static (zone, scaffolds) => new LaboratoryBuildZone { zone = zone, scaffolds = scaffolds, buildTime = 10 });
        var (house, invoker) = (Stage.Thing(picture, 0, 0, order: -8), new OnBuildFinishEventInvoker());
        (site.Name, house.Active) = (price, false);
        // The house is shown by the first handler, and the caller's own step is bound after it.
        // For the laboratory that step adds the potions and the door, for the tent two beds.
        invoker._onFinishBuildEvents.Bind(() => house.SetActive(true));
        invoker._onFinishBuildEvents.Bind(() => finished(site.Require<BuildZone>()));
        // Connects the payment to the zone where pigs start to build. Without it the zone would
        // not know the purchase.
        site.Require<BuildInteractionZone>().buyFunc = purchase;
        site.Add(invoker);
        site.Children.Add([house, purchase.Object]);
        return site;
    }

    /// <summary>The site of a simple structure. Its stakes show the progress.</summary>
    public static SceneObject Site()
    {
        var site = ScaffoldTemplate.Site(width: 4, seconds: 8, 0);
        var zone = site.Require<BuildZone>();
        var (dust, smoke) = (DustTemplates.Cloud(12, (0.6f, 1.2f), new(2, 1)), DustTemplates.Cloud(30, (1.2f, 2.4f), new(4, 3)));
        // Subtracting 2.5 centres the six stakes: number 0 stands at -1.375 and number 5 at 1.375,
        // with 0.55 between neighbours.
        SceneObject[] stakes = [.. Enumerable.Range(0, Stakes).Select(static i => new SceneObject("Stake")
        {
            // Flipped, so that the stakes point upwards.
            Position = new((i - (Stakes - 1) / 2f) * 0.55f, 1.2f, 0),
            Scale = new(1.3f, -1.25f, 1),
            Components = { new SpriteRenderer { Picture = "props/stake/whole", Layer = SortingLayer.Ground, Order = -4, HasRim = true } },
        })];
        var pieces = new SceneObject("Stakes") { Children = { stakes } };
        // The states are made from last to first, because each one holds its successor: start
        // refers to build, and build to end.
        var end = new EndBuildState { pieces = pieces, smoke = smoke };
        // The sprites keep the order of the stakes, from left to right. They are the same
        // renderers that hang below the "Stakes" object, which the end state receives as a whole.
        var build = new BuildingState
        {
            buildZone = zone, finishState = end, assembleSprites = Array.ConvertAll(stakes, static stake => stake.Require<SpriteRenderer>()),
        };
        var mind = Pieces.Mind(new StartBuildState { buildZone = zone, buildingState = build, buildParticle = dust }, build, end);
        // The smoke has an object of its own, apart from the stakes and from the working states,
        // and so keeps its own position above the site.
        site.Children.Add(
            [
                pieces,
                new SceneObject("Work") { Position = new(0, 0.4f, 0), Components = { mind, mind.allPossibleStates, dust } },
                new SceneObject("Smoke") { Position = new(0, 1.4f, 0), Components = { smoke } },
            ]);
        return site;
    }
}
