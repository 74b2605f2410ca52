/*
 * Equips a building for work: an entrance for workers, a range that notices enemies, dust, sounds,
 * and progress bars for what it makes. Equip attaches these to the root and calls Make when the
 * kind has products; Make adds the bars and, where a product belongs to a trade, a second entrance
 * where a pig learns it. Think is separate, so buildings with states of their own can leave it
 * out. The workplace component is the shared record: Equip and Make store their parts on it, and
 * states and templates read them from there later.
 */
namespace Fenholt.Scenes;

/// <summary>Makes a building a workplace: adds entrances for workers and for pigs that learn a trade, and shows the progress.</summary>
static class WorkplaceTemplate
{
    const float SeesEnemiesWithin = 10, BarHeight = 4.6f;
    const int MostTools = 5;

    /// <summary>About the distance at which the building's buttons appear.</summary>
    public const float HeroWithin = 3.2f;

    /// <summary>The whole building shakes a little at each blow.</summary>
    public static readonly AnimatorController Moves = new()
    {
        Bools = ["Production"],
        States =
        {
            new AnimatorState("Wind", BuildingClips.Wind).To("Work", "Production"),
            new AnimatorState("Work", BuildingClips.Work).To("Wind", "!Production"),
        },
    };

    public static void Equip(SceneObject root, ProductionBase workplace, BuildingKind kind, BuildingTemplates.LevelLook[] looks, AudioManager voice)
    {
        var dust = Dust();
        var enemies = new LightWeightSpotRange { layers = [CollisionLayers.Enemy] };
        var door = new WorkInBaseInteractionZone { maxRecruits = kind.Hands, interactionPriority = 4, heroWithin = HeroWithin };
        // Each level has a look with its own animator, so each gets the handler. With just one,
        // the work sound would be lost after an upgrade.
        foreach (var (_, animator, _) in looks) animator.Events.Add("work", () => voice.PlayAudio(kind.WorkSound));

        (workplace.EnemySightSpot, workplace.interactionZone, workplace.beginProdVFX) = (enemies, door, dust);
        // A template may have set a special controller before this, and it is kept. Either way the
        // animators of all looks are filled in here.
        workplace.animController ??= new();
        workplace.animController.animators = Array.ConvertAll(looks, static look => look.Moves);
        // OfType drops the nulls of looks that have no fire.
        workplace.workingEffects = [.. looks.Select(static look => look.Fire).OfType<SceneObject>()];
        root.Components.Add(workplace.animController);
        // The range takes a full width, so the sight distance is doubled: 10 to each side gives
        // 20. The work entrance gets as many places as the kind has hands; three hands stand at 0,
        // 1 and 2.
        root.Children.Add([
            Pieces.Range("Enemies", enemies, 2 * SeesEnemiesWithin, height: 4),
            Called(Door("WorkZone", [.. Enumerable.Range(0, kind.Hands)], door)),
            new SceneObject("Dust") { Position = new(0, 1, 0), Components = { dust } },
        ]);
        if (kind.Products.Length > 0) Make(root, workplace, kind.Products, voice);
    }

    /// <summary>
    /// Applied to the work entrance but not to the lessons entrance, which has no send hint.
    /// </summary>
    static SceneObject Called(SceneObject door)
    {
        door.Add(Hints.Send());
        return door;
    }

    /// <summary>Gives each product a progress bar, and adds an entrance for pigs that learn to use it.</summary>
    static void Make(SceneObject root, ProductionBase workplace, BuildingProductVariant[] kinds, AudioManager voice)
    {
        if (kinds.Length > 2) throw new InvalidOperationException($"{root.Name} makes {kinds.Length} products, but the player can choose from only two");
        // The copy made by "with" keeps the balance entry unchanged, so two buildings of one kind
        // do not share a progress bar.
        BuildingProductVariant[] products =
        [
            .. kinds.Select(static product => product with { progressBar = Progress(Picture(product.instrumentType), Seen(product.instrumentType)) }),
        ];
        var first = products[0];
        // Only the first product is listed as what the building can make. A second one is reached
        // through DualProductionBase, which gets both bars; with a single product its alternate is
        // left at the default.
        workplace.productsThatBuildingCanMake = [new() { Type = first.instrumentType }];
        workplace.Progress = first.progressBar;
        if (workplace is DualProductionBase dual) (dual.mainProgress, dual.alternateProgress) = (products[0], products.ElementAtOrDefault(1));
        root.Children.Add([.. products.Select(static product => product.progressBar.Object)]);
        // An empty unitID means that no trade uses the product, so the building gets no lessons
        // entrance and RecruitChanger is not set.
        if (first.unitID.Length == 0) return;
        var lessons = workplace is Forge ? new ForgeInteractionZone() : new RecruitClassChangeInteractionZone();
        (lessons.maxRecruits, lessons.interactionPriority, lessons.heroWithin) = (1, 3, HeroWithin);
        var changer = Changer(lessons, first.unitID, voice);
        workplace.RecruitChanger = changer.Require<RecruitChanger>();
        // The product pays for the lesson: a pig learns the trade by using up one of the tools
        // made here.
        workplace.RecruitChanger.priceCurrency = first.instrumentType;
        root.Children.Add(changer);
    }

    /// <summary>
    /// Returns a function because the progress object does not exist yet; Progress makes it and
    /// then calls this with it.
    /// </summary>
    static Func<WorkProgress, WorkProgressViewRegistrarBase> Seen(InstrumentForUnit product) =>
        work => new WorkProgressViewOnEnabledRegistrar { _workProgress = work, _workProgressViewTemplate = FarWork.View(Picture(product)) };

    /// <summary>Adds the states that pause production while there are no workers.</summary>
    public static void Think(SceneObject root, ProductionBase workplace)
    {
        var idle = new ProdBase_IdleState { stateID = "idle", prodBase = workplace };
        var work = new ProdBase_ProductionState { stateID = "production", prodBase = workplace, idleState = idle };
        idle.productionState = work;
        root.Components.Add([Pieces.Mind(idle, work), idle, work]);
    }

    /// <summary>
    /// Tools of a trade take their picture from Trades, everything else from the goods table. A
    /// product in neither has no picture to offer, so new products must be entered in one of them.
    /// </summary>
    public static string Picture(InstrumentForUnit product) =>
        Trades.Learned.Any(trade => trade.Tool == product) ? Trades.Picture(product) : Goods.Of(product).image;

    /// <summary>Burns while a pig works inside.</summary>
    public static SceneObject Fire(string part) => new("Fire")
    {
        Active = false,
        Components =
        {
            new PartLink { Part = part, ShowsPart = true },
            new PointLight { OuterRadius = 6 },
            new LightShakeAnimation { lightShaking = BuildingTemplates.Flicker },
        },
    };

    /// <summary>The entrance where a pig changes its trade.</summary>
    public static SceneObject Changer(InteractionZone zone, string unitType, AudioManager voice)
    {
        // The entrance starts inactive and has a single place at 1, where the dust also appears.
        // The collider comes from the ground piece that Door adds, so Door has to run before it is
        // looked up.
        var dust = Dust();
        var changer = new RecruitChanger { unitType = unitType, changeParticles = dust, audioMag = voice, changeClip = Sounds.Clothes };
        var door = Door("Lessons", [1], zone);
        changer.zoneCollider = door.Require<Collider>();
        door.Add(changer);
        door.Active = false;
        door.Children.Add(new SceneObject("Dust") { Position = new(1, 1.4f, 0), Components = { dust } });
        return door;
    }

    static SceneObject Door(string name, int[] places, InteractionZone zone) => new(name)
    {
        Layer = CollisionLayers.Zone,
        Components = { Pieces.Ground(4), zone },
        Children = { places.Select(static x => Pieces.Place(x)).ToArray() },
    };

    static ParticleSystem Dust() => DustTemplates.Cloud(12, (1, 2), new(1.4f, 2));

    /// <summary>A progress bar for the current item, with the finished ones above it.</summary>
    /// <param name="registrar">Shows the progress at the edge of the screen while the hero is far away.</param>
    public static BuildingWorkProgress Progress(string tool, Func<WorkProgress, WorkProgressViewRegistrarBase> registrar)
    {
        // Sizes are in canvas units and shrink by the scale of 0.01 below: the bar of 250 becomes
        // 2.5 units wide in the world.
        var fill = Widgets.Bar(new UIRect { Size = new(250, 40) }, Look.Gold, out var bar);
        // Subtracting half of the last index centres the row. Five tools stand at -84, -42, 0, 42
        // and 84, with gaps of 2 between pictures of 40. The row is 208 wide and fits the 260 of
        // the canvas; raising MostTools to seven would make it too wide.
        var tools = Enumerable.Range(0, MostTools)
            .Select(i => Widgets.Picture(new UIRect { AnchoredPosition = new((i - (MostTools - 1) / 2f) * 42, 40), Size = new(40, 40) }, tool)).ToArray();
        var progress = new BuildingWorkProgress { progressBar = bar, checkmarks = tools };
        // The registrar is called while the object is being put together, so it may keep the
        // progress but cannot yet count on a scene around it. The whole bar starts hidden.
        return new SceneObject("Progress")
        {
            Active = false,
            Position = new(0, BarHeight, 0),
            Scale = new(0.01f, 0.01f, 1),
            Components = { new UIRect { Size = new(260, 100) }, new Canvas { InWorld = true, Order = 1 }, progress, registrar(progress) },
            Children = { fill, tools },
        }.Require<BuildingWorkProgress>();
    }
}
