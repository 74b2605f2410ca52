/*
 * Defines scenes that put the hero at a chosen place on the strip, among a small village with
 * patrolling figures. Page wraps the work in a callback, so nothing is built until a scene is set
 * up from its definition. The callback creates the user data and the hero first, since StripRules
 * needs both, and then the surroundings, which run on the clock of those rules. StripRules binds
 * the services and stores the hero's position in the progress data, while Village supplies
 * buildings, lamps and walkers.
 */
using static Fenholt.Scenes.Landscape;

namespace Fenholt.Scenes;

/// <summary>Test pages that show the look of the game at any hour, with the hero, a village and enemies outside its wall.</summary>
public static class StripPage
{
    const float Left = -90, Right = 250;
    const float Hall = -11.5f, Tower = 4, Wall = 9;

    static readonly AnimatorController s_pigs = Moves(PigClips.Idle, PigClips.Walk), s_husks = Moves(ZombieClips.Idle, ZombieClips.Shamble);

    /// <summary>
    /// With the limits in Scenery, 0 lies in the village, 110 in the fields and 210 beyond them.
    /// </summary>
    public static IReadOnlyList<SceneDefinition> All { get; } =
    [
        Page("strip", 0), Page("strip-fields", 110), Page("strip-wilds", 210), Page("strip-blood-moon", 0, bloodMoon: true),
    ];

    static SceneDefinition Page(string name, float heroX, bool bloodMoon = false) => new(name, scene =>
    {
        var user = new PageUser();
        var hero = Templates.Hero.Build();
        var rules = new StripRules(user.Data, hero.Require<Player>(), heroX);
        // The two looks have opposite weights, so exactly one of them has an effect.
        var usualLook = new PostVolume { Weight = bloodMoon ? 0 : 1 };
        var bloodMoonLook = new PostVolume { Profile = LevelRulesValues.BloodMoonLook, Weight = bloodMoon ? 1 : 0 };
        // The last two pairs are the stretches around the buildings, -20.5 to -3.5 for the hall
        // and -1 to 16 from the tower past the wall. They are derived from the positions, so they
        // follow when a building is moved.
        var surroundings = new Surroundings(rules.Day, usualLook, bloodMoonLook, Left, Right, (Hall - 9, Hall + 8), (Tower - 5, Wall + 7));
        if (bloodMoon) surroundings.Moon.spriteRenderer.Picture = "backdrop/blood-moon";
        scene.Add(user.Root);
        scene.Add(rules.Root);
        scene.Add(new SceneObject("Looks") { Components = { usualLook, bloodMoonLook } });
        foreach (var root in surroundings.Roots) scene.Add(root);
        scene.Add(hero);
        foreach (var thing in Village()) scene.Add(thing);
    });

    /// <summary>
    /// The tower is split up: it comes first without two of its parts, which return on their own in
    /// the Units layer, where they can be sorted against the archer at Ground + 4. Pigs keep to x
    /// below the wall at 9, and zombies start at 11 or more.
    /// </summary>
    static IEnumerable<SceneObject> Village() =>
    [
        Lit(Stage.Thing("buildings/town-hall-1", Hall, order: -10, without: ["turret-1", "turret-2"]), "glow-windows", new(0, 2.6f, 0), 9),
        Stage.Thing("buildings/tower-1", Tower, order: -10, without: ["whole", "roof"]),
        Stage.Actor("figures/pig+figures/archer", PigClips.Idle, Tower, Ground + 4, 0.9f),
        Stage.Part("buildings/tower-1/whole", Tower, Ground, SortingLayer.Units, 1),
        Stage.Part("buildings/tower-1/roof", Tower, Ground, SortingLayer.Units, 1),
        Stage.Thing("buildings/barricade-2", Wall),
        Lit(Stage.Thing("props/lamp-post", -3.2f), "glow-lamp", new(0.5f, 2.4f, 0), 7),
        Lit(Stage.Thing("props/lamp-post", Tower - 3.2f), "glow-lamp", new(0.5f, 2.4f, 0), 7),
        Stage.Thing("props/grave", Wall + 6), Stage.Thing("props/grave", Wall + 12),
        .. Walker("figures/pig+figures/woodcutter", s_pigs, -6, -1, 1.6f),
        .. Walker("figures/pig+figures/archer", s_pigs, -16, 1, 1.5f),
        .. Walker("figures/pig", s_pigs, 1, 7, 1.7f),
        .. Walker("figures/pig+figures/monk", s_pigs, -20, -9, 1.2f),
        .. Walker("figures/zombie", s_husks, Wall + 2.5f, Wall + 9, 0.8f),
        .. Walker("figures/zombie+figures/zombie-digger", s_husks, Wall + 5, Wall + 14, 0.9f),
        .. Walker("figures/zombie+figures/zombie-helmet", s_husks, Wall + 4, Wall + 18, 0.7f),
    ];

    /// <summary>
    /// The thing must have a Rig with the named part. That part starts hidden and is tied to the
    /// flame object, which is also given to TimedLight, so the glowing picture and the lamp can
    /// change together. The same thing is returned, so that the call fits into a list.
    /// </summary>
    static SceneObject Lit(SceneObject thing, string part, Vector3 lamp, float reach)
    {
        thing.Require<Rig>()[part].Visible = false;
        var flame = new SceneObject("Flame") { Components = { new PartLink { Part = part, ShowsPart = true } } };
        thing.Children.Add([
            flame,
            new SceneObject("Lamp") { Position = lamp, Components = { new PointLight { OuterRadius = reach }, new TimedLight { fireSounds = flame } } },
        ]);
        return thing;
    }

    /// <summary>
    /// The two end points are returned beside the walker and not as its children, because as
    /// children they would move along and never be reached. All three must be added to the scene.
    /// The walker starts halfway, for example at -3.5 between -6 and -1.
    /// </summary>
    static SceneObject[] Walker(string figure, AnimatorController moves, float from, float to, float speed)
    {
        var movement = new Movement { MaxSpeed = speed, Acceleration = 10, deceleration = 20, YOffset = Ground };
        var (rig, animator) = (new Rig { Figure = figure }, new Animator { Controller = moves });
        // Connects movement with animation: this sets the bool that the controllers from Moves
        // test, so the name must be the same in both places.
        Pieces.OnSteps(movement, walks => animator.SetBool("Walk", walks));
        var (start, end) = (new SceneObject("Start") { Position = new(from, Ground, 0) }, new SceneObject("End") { Position = new(to, Ground, 0) });
        return
        [
            start, end,
            new SceneObject("Walker")
            {
                Position = new((from + to) / 2, Ground, 0),
                Components = { movement, new Patrolling { points = [end.Transform, start.Transform] } },
                Children = { Pieces.Figure(rig, animator, movement, shadowWidth: 1.7f) },
            },
        ];
    }

    /// <summary>
    /// The two states lead to each other, one when the bool is set and the other when it is not.
    /// </summary>
    static AnimatorController Moves(Clip idle, Clip walk) => new()
    {
        Bools = ["Walk"],
        States = { new AnimatorState("Idle", idle).To("Walk", "Walk"), new AnimatorState("Walk", walk).To("Idle", "!Walk") },
    };

    /// <summary>The parts of a level's rules that the hero and the clock need.</summary>
    sealed class StripRules : Installer
    {
        readonly UserDataAccessService _data;
        readonly float _heroX;
        readonly GameManager _game;
        readonly ObjectPool _pool;
        /// <summary>
        /// Field initialisers run before the constructor's body, so the pool can be given the same
        /// builder that Root adds as a component.
        /// </summary>
        readonly EntityBuilder _builder = new() { enemies = Templates.Enemies };
        readonly GlobalInitSystems _init = new();
        readonly UpgradesManager _upgrades = new();

        public StripRules(UserDataAccessService data, Player hero, float heroX)
        {
            (_data, _heroX, _pool) = (data, heroX, new ObjectPool { builder = _builder, minCountToPool = 0 });
            _game = new GameManager
            {
                Player = hero, TownHallDefLine = Line("hall", Hall), leftTownHallDefLine = Line("left", Hall - 14), rightTownHallDefLine = Line("right", Wall),
            };
        }

        public DayNightCycle Day { get; } = new();

        /// <summary>
        /// Every read creates a new object around the same components, so read it just once for
        /// each instance.
        /// </summary>
        public SceneObject Root => new("Rules")
        {
            Components = { this, _game, _builder, _pool, _init, _upgrades, Day },
            Children = { _game.TownHallDefLine.Object, _game.leftTownHallDefLine!.Object, _game.rightTownHallDefLine!.Object },
        };

        static DefenceLine Line(string id, float x) =>
            new SceneObject(id) { Position = new(x, Ground, 0), Components = { new DefenceLine { defenceLineID = id } } }.Require<DefenceLine>();

        /// <summary>
        /// The data must contain the map and a current hero. The hero's position is written after
        /// the default progress, so the defaults cannot overwrite it.
        /// </summary>
        public override void InstallBindings()
        {
            _data.GetMapData("map-1")!.SetDefaultProgress(_data.configs.getMapConfigData("map-1")!, _data);
            _data.progress.getCurrentChoosedHero()!.posX = _heroX;
            Bindings.Bind(_game);
            Bindings.Bind(_pool);
            Bindings.Bind(_init);
            Bindings.Bind(_upgrades);
            Bindings.Bind(Day);
            Bindings.Bind(new GameEventBus());
            Bindings.Bind(new PopupCreator());
            // The only binding by type. The others hand over instances that exist already, and
            // most of those are also components below Root.
            Bindings.Bind<PlayerControls>().Eagerly();
        }
    }
}
