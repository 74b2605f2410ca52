/*
 * Turns a BuildingKind into a complete building. Build is the common path: it makes the root with
 * its body, then adds the plot, a look for each level, the zones, the effects and the actions
 * panel, and ends with the BuildingInitializer. Workplace, Barricade and BathHouse choose the type
 * of Building, call Build and add what is special to them. The parts are connected through that
 * Building: they are stored on it, or follow its onStateChanged to switch themselves on and off.
 */
using static Fenholt.Buildings.Building;

namespace Fenholt.Scenes;

/// <summary>Creates buildings of all kinds. The caller sets the building's id on the map.</summary>
static class BuildingTemplates
{
    const int BackOrder = -10;

    /// <summary>Units on a building are drawn at order 0, behind its front.</summary>
    const int FrontOrder = 10;
    /// <summary>
    /// Between the units at 0 and the front at 10, so scaffolds hide units but not the parapet.
    /// </summary>
    internal const int ScaffoldOrder = 9;
    const float SeesEnemiesBeyond = 7;
    const float PlotCalls = 4.5f;

    /// <summary>Minimum seconds between two flashes.</summary>
    const float BetweenFlashes = 0.5f;

    /// <summary>Fraction of the building's health.</summary>
    const float ShowsDamageBelow = 0.67f;

    /// <summary>Per second.</summary>
    const float HealthFromBath = 4;

    /// <summary>
    /// How near the hero must stand to send a pig to the bath house. This is short, because the bow stall is next to it:
    /// pigs meant for the stall must not lose their trade.
    /// </summary>
    const float HeroAtTub = 2;

    /// <summary>
    /// The only state, for buildings in which nobody works. Workplaces use the controller of their
    /// kind.
    /// </summary>
    static readonly AnimatorController s_wind = new() { States = { new AnimatorState("Wind", BuildingClips.Wind) } };
    /// <summary>
    /// The bool "Production" switches between Wind and Work. Within Work, the float blends from
    /// working at 0 to wiping at 1. The controller is shared, so the behaviour is passed as a
    /// function that creates a new one.
    /// </summary>
    public static readonly AnimatorController Shifts = new()
    {
        Bools = ["Production"],
        Floats = [WorkShopAnimatorBehaviour.WipePercent],
        States =
        {
            new AnimatorState("Wind", BuildingClips.Wind).To("Work", "Production").With(static () => new WorkShopAnimatorBehaviour()),
            new AnimatorState("Work", WorkShopAnimatorBehaviour.WipePercent, (0, BuildingClips.Work), (1, BuildingClips.Wipe)).To("Wind", "!Production"),
        },
    };

    /// <summary>The parts of a wall or tower that are drawn in front of the units on it.</summary>
    public static readonly string[] Parapet = ["whole", "roof", "lamps", "damaged", "very-damaged", "ruined"];

    /// <summary>A plain building, or a workplace if anything is made in it.</summary>
    public static SceneObject Usual(BuildingKind kind) => kind.Products.Length switch
    {
        0 => Build(new Building(), kind),
        1 => Workplace(new ProductionBase(), kind),
        _ => Workplace(new DualProductionBase(), kind),
    };

    /// <summary>
    /// Build has already equipped the workplace when Think receives the finished house, so the two
    /// calls cannot be swapped.
    /// </summary>
    public static SceneObject Workplace(ProductionBase workplace, BuildingKind kind)
    {
        var house = Build(workplace, kind);
        WorkplaceTemplate.Think(house, workplace);
        return house;
    }

    public static SceneObject Barricade(BuildingKind kind)
    {
        // Kept in a variable because Build returns only the scene object, while the tar needs the
        // wall itself.
        var wall = new BuildingBarricade();
        var place = Build(wall, kind);
        place.Children.Add(TarTemplate.Before(wall));
        return place;
    }

    /// <summary>Enemies ignore it and attacks do not hit it.</summary>
    public static SceneObject LeftAlone(SceneObject building)
    {
        // Must be called after Build, which puts the root and its body on the Structure layer.
        building.Layer = CollisionLayers.Zone;
        return building;
    }

    /// <summary>The bath is open while the building stands.</summary>
    public static SceneObject BathHouse(BuildingKind kind)
    {
        var building = new Recycler();
        var house = Build(building, kind);
        // The bath speaks through the house's own AudioManager. It is certain to be found, because
        // Build adds one with the effects of each building.
        var bath = WorkplaceTemplate.Changer(
            new RecyclerInteractionZone { maxRecruits = 1, interactionPriority = 3, heroWithin = HeroAtTub },
            DataStrings.Units.woodcutter,
            house.GetBelow<AudioManager>(includeInactive: true)!);
        // Unlike a lesson, this change has no price.
        bath.Require<RecruitChanger>().free = true;
        // The range and the recovery zone must share this instance, so that the zone heals those
        // whom the range finds. It is as wide as the building.
        var warmth = new SpotRange();
        var tub = Pieces.Range("Tub", warmth, kind.Body.X, height: 3);
        tub.Add(new HealthAndStaminaRecoveryZone { _spot = warmth, _healValue = HealthFromBath });
        // The tub copies the bath's state, so that nobody goes on healing in a ruin.
        building.onStateChanged.Bind(state =>
        {
            bath.SetActive(state.Stands());
            tub.SetActive(bath.Active);
        });
        house.Children.Add([bath, tub]);
        return house;
    }

    /// <summary>
    /// The order of steps matters. Equip needs the looks and the voice from the effects, the panel
    /// reads what the workplace has been given, and the initializer needs the panel.
    /// </summary>
    public static SceneObject Build(Building building, BuildingKind kind)
    {
        // The centre is at half the height so that the box starts at the ground: a height of 4
        // gives a centre of 2 and covers 0 to 4.
        var body = new BoxCollider { Center = new(0, kind.Body.Y / 2, 0), Size = new(kind.Body, 1) };
        // Sits on the root and is shared with the repair zone and the effects, so both shake the
        // whole building.
        var shake = new Shake { shakeMagnifier = 0.12f, shakeDuration = 0.25f };
        var root = new SceneObject(kind.Type) { Layer = CollisionLayers.Structure, Components = { building, body, shake } };

        building.enemyDetectionCollider = body;
        building.defenceLineOffset = kind.DefendersAt;
        // The plot uses the drawings of the first level.
        if (kind.HasPlot) building.notConstructedVisual = Plot(kind.Figures[0]);
        // The index is the level minus one, and VisualStates keeps this order.
        LevelLook[] looks = [.. kind.Figures.Select((_, i) => Look(building, kind, i))];
        building.VisualStates = Array.ConvertAll(looks, static look => look.Visuals);
        // Kinds without a plot have no visuals for the unbuilt state, hence the check.
        foreach (var look in building.VisualStates.Prepend(building.notConstructedVisual))
            if (look.visuals is { } visuals)
                root.Children.Add(visuals);

        var repairs = RepairZone(building, kind, shake);
        root.Children.Add(ConstructionZone(building, kind));
        root.Children.Add(repairs);
        if (kind.Posts.Length > 0) root.Children.Add(ArcherPost(building, kind));
        var effects = Effects(building, kind, shake);
        root.Children.Add(effects);
        // Has to stay before the panel, which looks at the workplace's RecruitChanger to decide
        // whether to show lessons.
        if (building is ProductionBase workplace) WorkplaceTemplate.Equip(root, workplace, kind, looks, effects.Require<AudioManager>());
        var panel = ActionsPanelTemplate.Build(building, kind);
        root.Children.Add(panel.Object);
        root.Add(new BuildingInitializer
        {
            building = building,
            buildingActsPanel = panel,
            structureConfigID = kind.Type,
            structureInitType = building is ProductionBase ? StructureType.ProdBuilding : StructureType.Default,
        });
        return root;
    }

    /// <summary>The empty building site. Its sign flickers when the camera is near.</summary>
    static BuildingLevelVisualPresset Plot(string figure)
    {
        // Drawn at the same order as the back of a building, so units walk in front of the sign.
        var sign = new SpriteRenderer { Picture = figure + "/plot", Layer = SortingLayer.Ground, Order = BackOrder, HasRim = true };
        var near = new ActivateUponGetCloseModule { distanceToCameraToShow = PlotCalls };
        return new()
        {
            visuals = new SceneObject("Plot")
            {
                Active = false,
                Components = { sign, near, new SpriteFlicker { flickTarget = sign, getCloseActivation = near, fadeCoef = 0.6f } },
            },
        };
    }

    /// <summary>The look of a building at one level, with its animation and the fire that burns while a pig works.</summary>
    public readonly record struct LevelLook(BuildingLevelVisualPresset Visuals, Animator Moves, SceneObject? Fire);

    /// <summary>
    /// Builds one level, inactive until it is needed. The animator and the fire are returned
    /// separately because WorkplaceTemplate.Equip receives them.
    /// </summary>
    static LevelLook Look(Building building, BuildingKind kind, int level)
    {
        var figure = kind.Figures[level];
        // Both layers use the same figure and divide its parts. The two conditions are opposites,
        // so a part belongs to exactly one layer: with Parapet, "roof" goes to the front and
        // "back" stays behind. A kind without front parts has only this layer.
        var back = Layer("Back", figure, BackOrder, part => !kind.Front.Contains(part));
        var front = kind.Front.Length > 0 ? Layer("Front", figure, FrontOrder, kind.Front.Contains) : null;
        // With a single layer, that layer counts as the foreground and the background is null, so
        // it is not listed twice.
        var damage = new StagedDestructionObjects
        {
            source = new AudioSource { Group = SoundGroups.Sounds }, damageSound = Sounds.Crack,
            structureForeground = (front ?? back).Require<BuildingLayer>(), structureBackground = front is null ? null : back.Require<BuildingLayer>(),
        };
        var visuals = new SceneObject(figure) { Active = false, Components = { damage, damage.source, new ChangeColor() }, Children = { back } };
        if (front is not null) visuals.Children.Add(front);

        var moves = back.Add(new Animator { Controller = building is ProductionBase ? kind.Moves : s_wind });

        // Smoke, lamps and fire hang on one object so that a single switch turns them off
        // together.
        var (life, fire) = (new SceneObject("Life"), kind.Fire.Length > 0 ? WorkplaceTemplate.Fire(kind.Fire) : null);
        back.Children.Add(life);
        if (kind.HasChimney) life.Children.Add(Smoke());
        // Lamps may list fewer levels than there are drawings. With one entry and three levels,
        // the second and third have no lamps.
        foreach (var lamp in kind.Lamps.ElementAtOrDefault(level) ?? []) life.Children.Add(Lamp(lamp));
        if (fire is not null) life.Children.Add(fire);
        // Lamps and smoke are off in a ruin.
        building.onStateChanged.Bind(state => life.SetActive(state.Stands() || state == Building.State.InConstruction));
        var visual = new BuildingLevelVisualPresset
        {
            visuals = visuals,
            destructionDependOnHPEffect = damage,
            spritesThatChngSortLayerOnConstruct = [(front ?? back).Require<Rig>()],
        };
        return new(visual, moves, fire);
    }

    public static SceneObject Layer(string name, string figure, int order, Predicate<string> owns)
    {
        var rig = new Rig { Figure = figure, Layer = SortingLayer.Ground, Order = order, HasRim = true };
        return new SceneObject(name) { Components = { rig, new BuildingLayer { rig = rig, owns = owns } } };
    }

    /// <summary>
    /// A lamp without a glowing part is silent, because the sound sits on the same object as the
    /// glow. TimedLight gets that object, so glow and sound go together.
    /// </summary>
    static SceneObject Lamp(BuildingKind.LampPlace place)
    {
        var light = new TimedLight();
        var lamp = new SceneObject("Lamp")
        {
            Position = new(place.X, place.Y, 0),
            Components = { new PointLight { OuterRadius = place.Reach }, new LightShakeAnimation { lightShaking = Flicker }, light },
        };
        if (place.Glows.Length == 0) return lamp;
        light.fireSounds = new SceneObject("Glow") { Components = { new PartLink { Part = place.Glows, ShowsPart = true }, Wick() } };
        lamp.Children.Add(light.fireSounds);
        return lamp;
    }

    /// <summary>The sound of a lamp for a hero standing below it.</summary>
    public static AudioSource Wick() => new()
    {
        Clip = Sounds.Torch, Loop = true, PlayWhenEnabled = true, Volume = 0.18f, MinDistance = 1, MaxDistance = 7, Group = SoundGroups.Sounds,
    };

    /// <summary>
    /// Begins and ends at 0.24, so it can repeat every 2.1 seconds without a jump. Each read
    /// creates a new curve.
    /// </summary>
    public static Curve Flicker => new() { (0, 0.24), (0.4, 0.3), (0.7, 0.25), (1.3, 0.31), (1.7, 0.26), (2.1, 0.24) };

    /// <summary>
    /// One order behind the back of the building, so smoke seems to rise from behind the roof. It
    /// is densest after 15% of its life.
    /// </summary>
    static SceneObject Smoke() => new("Chimney")
    {
        Components =
        {
            new PartLink { Part = "back" },
            new ParticleSystem
            {
                Picture = "effects/particles/smoke", Layer = SortingLayer.Ground, Order = BackOrder - 1, Rate = 1.4f, Life = (3, 4.5f), Size = (0.7f, 1.1f),
                Speed = (0.7f, 1.1f), Direction = (70, 95), Angle = (0, 360), Spin = (-20, 20), Growth = Curve.Line(0.5f, 1.8f),
                Colors = new() { (0, Color.White.WithAlpha(0)), (0.15, Color.White.WithAlpha(0.5f)), (1, Color.White.WithAlpha(0)) },
            },
        },
    };

    /// <summary>
    /// The zone is both stored in the upgrades module and added to the scene, so the module
    /// controls the real one. Its two places match the maximum of two recruits.
    /// </summary>
    static SceneObject ConstructionZone(Building building, BuildingKind kind)
    {
        var (scaffoldsObject, scaffolds) = ScaffoldTemplate.Build(kind.Scaffold, kind.Scaffolds);
        building.upgradesModule.buildZone = new ConstructionGroup
        {
            scaffoldsObject = scaffoldsObject, buildScaffolds = scaffolds, maxRecruits = 2, interactionPriority = 5,
        };
        return new SceneObject("ConstructionZone")
        {
            Layer = CollisionLayers.Zone,
            Components = { Pieces.Ground(kind.Body.X), building.upgradesModule.buildZone },
            Children = { scaffoldsObject, Pieces.Place(-0.8f), Pieces.Place(0.8f) },
        };
    }

    /// <summary>
    /// The range for enemies reaches 7 beyond each side: a body 5.4 wide gives 5.4 + 14 = 19.4.
    /// Menders stand at the left edge and one unit further out, here at -2.7 and -3.7.
    /// </summary>
    static SceneObject RepairZone(Building building, BuildingKind kind, Shake shake)
    {
        var enemies = new LightWeightSpotRange { layers = [CollisionLayers.Enemy] };
        var source = new AudioSource { Group = SoundGroups.Sounds };
        return new SceneObject("RepairZone")
        {
            Layer = CollisionLayers.Zone,
            Components =
            {
                Pieces.Ground(kind.Body.X), source,
                new BaseRepairZone
                {
                    BaseToRepair = building, baseEnemySpotRange = enemies, audioSource = source, shake = shake, maxRecruits = 2,
                    interactionPriority = 2,
                },
            },
            Children =
            {
                Pieces.Range("Enemies", enemies, kind.Body.X + 2 * SeesEnemiesBeyond, height: 4),
                Pieces.Place(-kind.Body.X / 2),
                Pieces.Place(-kind.Body.X / 2 - 1),
            },
        };
    }

    static SceneObject ArcherPost(Building building, BuildingKind kind)
    {
        var post = new ArcherDefencePost { changeSizeUponEquip = true };
        var root = new SceneObject("ArcherPost")
        {
            Layer = CollisionLayers.Zone,
            Components = { Pieces.Ground(kind.Body.X), post, new EquipInteractionZone { post = post, interactionPriority = 3 } },
        };
        // One entry for each level, in the order of Posts. The points of all levels are created
        // now.
        post.slotsForDifferentLevels = Array.ConvertAll(kind.Posts, places => new ArcherDefencePost.ArchersSlots
        {
            equipPoint = Array.ConvertAll(places, place =>
            {
                // The conversion also adds the point to the root, since a transform outside the
                // tree would not move with the building.
                var point = new SceneObject("Place") { Position = new(place, 0) };
                root.Children.Add(point);
                return point.Transform;
            }),
        });
        building.archerDefencePos = post;
        return root;
    }

    /// <summary>Chips at each hit. Planks, dust and a camera shake when the building falls.</summary>
    static SceneObject Effects(Building building, BuildingKind kind, Shake shake)
    {
        var voice = new AudioManager();
        var chips = Pieces.Burst("effects/particles/chip", count: 5, strength: 6);
        var planks = Pieces.Burst("effects/pieces-wood/piece-2", count: 7, strength: 12);
        // Wider buildings raise more dust: a width of 5.4 gives 8 + 10 = 18, as 10.8 is cut to 10.
        // The same cloud is used for a collapse and for a new level.
        var dust = DustTemplates.Cloud(8 + (int)(kind.Body.X * 2), (kind.Body.Y * 0.4f, kind.Body.Y * 0.75f), kind.Body * 0.85f);
        (planks.Size, planks.Life, planks.Area) = ((0.5f, 1.1f), (0.8f, 1.4f), kind.Body / 2);
        var tremor = new Instantiator { obj = Templates.ExplosionShake };
        // The type of scaffold also selects the sound of the fall: buildings with the high one
        // come down like a tree.
        building.stateChangeEffects = new StateChangeEffects
        {
            shakeEffect = shake,
            hitEffect = { effects = [chips], sound = new(voice, Sounds.BlowOnWood) },
            destructionEffect =
            {
                effects = [planks, dust],
                effectsInstantiators = [tremor],
                sound = new(voice, kind.Scaffold == ScaffoldTemplate.High ? Sounds.TreeFalls : Sounds.Collapse),
            },
            _levelChangeEffect = { effects = [dust], sound = new(voice, Sounds.Built) },
        };
        // Both handlers below share these variables, which live as long as the building. The value
        // of worst is the lowest share of health since the last reset, and flashesFrom is the
        // world time from which a flash is allowed again.
        var (gleam, worst, flashesFrom) = (Gleam(kind.Body), 1f, 0d);
        building.onStateChanged.Bind(state =>
        {
            // Small repairs are not celebrated.
            if (state == Building.State.Idle && worst < ShowsDamageBelow)
            {
                gleam.Play();
                voice.PlayAudio(Sounds.Repaired);
            }
            // Reset only after the check above, and not while a repair runs, or the damage would
            // be forgotten before it is finished. A building mended from 0.5 gets stars, one
            // mended from 0.8 does not.
            if (state != Building.State.Repearing) worst = 1;
        });
        building.integrity.onHealthChange += (share, change) =>
        {
            // Recorded before the early return, so that hits which do not flash still count as
            // damage.
            worst = MathF.Min(worst, share);
            // Flashing at every hit would flicker and hide the damage.
            if (change >= 0 || building.World.Time.Now < flashesFrom) return;
            // After a flash at 10.0, a hit at 10.3 is not shown and the next flash can come from
            // 10.5. The pause starts even if there are no visuals to light up.
            flashesFrom = building.World.Time.Now + BetweenFlashes;
            building.currentVisuals?.visuals?.Get<ChangeColor>()?.SwitchGlow(1.25f, 0.08f);
        };
        // Placed at half the building's height, so that the bursts come from its middle. The voice
        // on this object is the one that workplaces and the bath house use too.
        return new SceneObject("Effects")
        {
            Position = new(0, kind.Body.Y / 2, 0),
            Components = { Pieces.Heard(voice), tremor },
            Children =
            {
                new SceneObject("Chips") { Components = { chips } },
                new SceneObject("Gleam") { Components = { gleam } },
                new SceneObject("Planks") { Components = { planks } },
                new SceneObject("Dust") { Components = { dust } },
            },
        };
    }

    /// <summary>Stars for a finished repair.</summary>
    static ParticleSystem Gleam(Vector2 body) => new()
    {
        Picture = "effects/particles/star", Layer = SortingLayer.Units, Order = 2, PlaysAtOnce = false, Loops = false, Rate = 0, Burst = 10, Duration = 0.1f,
        Life = (0.5f, 1), Size = (0.2f, 0.45f), Speed = (0.2f, 0.8f), Direction = 90, Spin = (-90, 90), Area = body, Lit = 0, StartColor = Scenes.Look.Cream,
    };
}
