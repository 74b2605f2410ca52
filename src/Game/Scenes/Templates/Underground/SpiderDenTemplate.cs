using static Fenholt.Scenes.DepthsValues;

namespace Fenholt.Scenes;

/// <summary>A cave with two broken bridges, three cocoons, a spider on the ceiling, and coins.</summary>
static class SpiderDenTemplate
{
    const float WayOut = -24, Ambush = 21, Bridge = 5.6f;

    static readonly float[] s_bridges = [-7, 14], s_cocoons = [-13.5f, 1.5f, 9.5f];

    /// <summary>Comes down on a thread, grabs a pig and carries it away.</summary>
    static readonly AnimatorController s_hunter = new()
    {
        Triggers = ["Abduct"],
        States =
        {
            new AnimatorState("Lurk", new Clip("Lurk", 1) { { "root", (0, 0, 0, -1500), (1, 0, 0, -1500) } }).To("Seize", "Abduct", fade: 0),
            new AnimatorState("Seize", new Clip("Seize", 5, loops: false)
            {
                { "root", (0, 0, 0, -1500), (0.14, 0, 0, 30), (0.18, 0, 0, 0), (0.5, 0, 0, 0), (0.56, 0, 0, 20), (0.85, 0, 0, -1500), (1, 0, 0, -1500) },
                { "leg-front-1", (0, 0, 0, 0), (0.2, 20, 0, 0), (0.28, -16, 0, 0), (0.36, 10, 0, 0), (1, 0, 0, 0) },
                { "leg-front-4", (0, 0, 0, 0), (0.2, -20, 0, 0), (0.28, 16, 0, 0), (0.36, -10, 0, 0), (1, 0, 0, 0) },
            }) { IsFinal = true },
        },
    };

    public static Chamber Build(Player hero)
    {
        var room = new SectionedRoom { _sectionedColliders = [Section(s_bridges[0] - 3), Section(s_bridges[1] - 3), Section(DenWidth / 2)] };
        var chamber = new Chamber("den", hero, SpiderDen, DenWidth, WayOut, DenLight, room: room);
        var pigs = new LightWeightSpotRange { layers = [CollisionLayers.Unit] };
        var den = new SpiderDungeon { _enterRoom = room, _spot = pigs };
        SceneObject[] bridges = [.. s_bridges.Select(x => RopeBridge(x, den))];
        den.bridges = Array.ConvertAll(
            bridges,
            static bridge => (bridge.GetBelow<BrokenBridgeState>(includeInactive: true)!, bridge.GetBelow<RepairedBridgeState>(includeInactive: true)!));

        var cave = new Rig { Figure = "buildings/cave", Layer = SortingLayer.Ground, Order = -8, HasRim = true };
        chamber.Entrance.Children.Add(new SceneObject("Cave") { Components = { cave }, Children = { Pieces.Beckons(width: 3, cave) } });
        chamber.Contents.Children.Add([
            Chamber.Daylight(WayOut),
            Chamber.Lamp(-10, 1.5f, new(0.95f, 0.75f, 1.25f), reach: 7),
            Chamber.Lamp(4, 1.5f, new(0.95f, 0.75f, 1.25f), reach: 7),
            Chamber.Lamp(21, 2, PointLight.Warm, reach: 7),
            Prop("props/ladder", WayOut), Prop("props/ribs", 19), Prop("props/bones", 23.5f), Prop("props/wheel", 25),
        ]);
        chamber.Root.Children.Add([
            .. room._sectionedColliders.Select(static section => section.Object), .. bridges, .. s_cocoons.Select(static x => Put(Templates.RoomCocoon, x)),
            .. Enumerable.Range(0, CoinsInDen).Select(static i => Put(Templates.Coin, 18 + i % 7 * 1.1f + i / 7 * 0.5f)),
            Pieces.Range("Pigs", pigs, width: DenWidth, height: 5), Hunter(), new SceneObject("Den") { Components = { den } },
        ]);
        return chamber;
    }

    static SceneObject RopeBridge(float x, SpiderDungeon den)
    {
        var rig = new Rig { Figure = "props/rope-bridge", Layer = SortingLayer.Default, Order = -70, ["whole"] = { Visible = false } };
        var (key, voice) = (new KeyboardInteractable(), new AudioManager());
        var repair = Pieces.UseRange("Repair", new LightWeightSpotRange(), width: 3, hintHeight: 4.4f, words: Phrase.Of("way.bridge"));
        var chips = Pieces.Burst("effects/particles/chip", count: 22, strength: 7);
        chips.Area = new(Bridge, 0.4f);
        repair.Transform.LocalPosition = new(-3.4f, 0, 0);
        repair.Add(key);
        key.AddCallBack(() =>
        {
            den.RestoreBridge();
            chips.Play();
            voice.PlayAudio(Sounds.Built);
        });
        return new("Bridge")
        {
            Position = new(x, 0, 0),
            Components = { rig, Pieces.Heard(voice) },
            Children =
            {
                new SceneObject("Broken")
                {
                    Components = { new BrokenBridgeState() },
                    Children = { new SceneObject("Ropes") { Components = { new PartLink { Part = "broken", ShowsPart = true } } }, repair },
                },
                new SceneObject("Repaired") { Active = false, Components = { new PartLink { Part = "whole", ShowsPart = true }, new RepairedBridgeState() } },
                new SceneObject("Chips") { Components = { chips } },
                new SceneObject("Planks")
                {
                    Layer = CollisionLayers.Zone,
                    Components = { Pieces.Ground(Bridge), new WoodenFloor() },
                },
            },
        };
    }

    static SceneObject Hunter()
    {
        var near = new LightWeightSpotRange { layers = [CollisionLayers.Player] };
        var voice = new AudioManager();
        var jaws = new SceneObject("Jaws") { Components = { new PartLink { Part = "jaw" } } };
        var animator = new Animator { Controller = s_hunter };
        var spider = new SceneObject("Spider")
        {
            Position = new(0, 4.4f, 0),
            Scale = new(0.8f, 0.8f, 1),
            Components = { new Rig { Figure = "figures/spider-mother", Layer = SortingLayer.Units, Order = 5, HasRim = true }, animator },
            Children =
            {
                jaws,
                new SceneObject("Thread")
                {
                    Components = { new PartLink { Part = "abdomen" }, new SpriteRenderer { Picture = "props/thread", Layer = SortingLayer.Units, Order = 4 } },
                },
            },
        };
        var hunter = Pieces.Range("Ambush", near, width: 3, height: 4);
        hunter.Transform.LocalPosition = new(Ambush, 0, 0);
        hunter.Components.Add([
            new AbductEvent
            {
                _timeBeforeAbduction = 1, _spot = near, _abductAnimator = animator, _abductUnitPoint = jaws.Transform, _abductAnimParent = spider.Transform,
                onSeized = { () => voice.PlayAudio(Sounds.SpiderMother), () => voice.PlayAudio(Sounds.PigSqueal) },
            },
            .. Pieces.Heard(voice),
        ]);
        hunter.Children.Add(spider);
        return hunter;
    }

    static Collider Section(float end) => new SceneObject("Section")
    {
        Components = { new BoxCollider { IsTrigger = true, Center = new(end - 1, 1, 0), Size = new(2, 2, 1) } },
    }.Require<Collider>();

    static SceneObject Prop(string picture, float x) => new(picture)
    {
        Position = new(x, 0, 0), Components = { new SpriteRenderer { Picture = picture, Layer = SortingLayer.Ground, Order = -12, HasRim = true } },
    };

    static SceneObject Put(Template template, float x)
    {
        var thing = template.Build();
        thing.Transform.LocalPosition = new(x, 0, 0);
        return thing;
    }
}
