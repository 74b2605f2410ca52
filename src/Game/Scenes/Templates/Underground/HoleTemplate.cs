using static Fenholt.Scenes.DepthsValues;

namespace Fenholt.Scenes;

/// <summary>An old shaft with two trapped pigs, and the enemies that attack them.</summary>
static class HoleTemplate
{
    const float WayOut = -11, Pigs = 5, Burrow = HoleWidth / 2 + 4.5f, AboveCalls = 6.2f;

    /// <summary>The order of the message that the stake was found. Speech bubbles must not hide it.</summary>
    const int AboveWords = 6;

    /// <summary>Camera shake for the steps of the juggernaut before it appears.</summary>
    static readonly NoiseSettings s_steps = new(new(0, 0.16f, 0), 5);

    public static Chamber Build(Player hero)
    {
        var chamber = new Chamber("pit", hero, Hole, HoleWidth, WayOut, HoleLight, hintHeight: AboveCalls);
        var (near, container) = (new LightWeightSpotRange { layers = [CollisionLayers.Player] }, new SceneObject("Pigs and zombies"));
        var (outside, inside) = (Voice(), Voice());
        var soil = Pieces.Burst("effects/particles/soot", count: 26, strength: 7);
        var (pigs, burrow) = (Place("Trapped", Pigs), Place("Burrow", Burrow));
        burrow.Add(soil);
        var steps = burrow.Add(new ShakerWrapper { noise = s_steps, time = 2 });
        var bubble = new SpeechBubble(chamber.Entrance.Transform, height: 4);
        var hole = new HoleDungeonController
        {
            exitDoor = chamber.Room.Door, _room = chamber.Room, playerSpot = near, unitAppearPoint = pigs.Transform, unitPool = Templates.TrappedWoodcutter,
            zombiePool = Templates.RoomZombie, juggernautPool = Templates.RoomJuggernaut, zombieAppearPoint = burrow.Transform,
            _unitsContainer = container.Transform,
            zombiesCount = ZombiesInHole, _dialogueAppearer = bubble.Appearer, _dialoguePlayer = bubble.Player, _helpMessages = FromTheHole,
            _outsideAudioMag = outside.Require<AudioManager>(), _insideaudioMag = inside.Require<AudioManager>(), _squeakSoundPool = Sounds.PigSqueal,
            onZombie = { () => soil.Play(), () => inside.Require<AudioManager>().PlayAudio(Sounds.EarthOpens) },
            onGiantHeard = { steps.StartShake, () => inside.Require<AudioManager>().PlayAudio(Sounds.Juggernaut) },
        };
        var words = chamber.Entrance.GetBelow<WorldText>(includeInactive: true)!;
        hole.onEmpty.Bind(() => words.Phrase = Phrase.Of("way.empty-pit"));
        var over = new HoleInactiveState { stateID = "over", controller = hole, _thanks = SavedFromHole };
        var fight = new HoleActiveState { stateID = "fight", controller = hole, inactiveState = over, _messages = FoundInHole };
        var asleep = new HoleSleepState
        {
            stateID = "asleep", controller = hole, playerSpot = near, activeState = fight, inactiveState = over,
            timeBetweenMessages = HoleCallsEvery,
        };
        var mind = Pieces.Mind(asleep, fight, over);

        chamber.Entrance.Children.Add([
            new SceneObject("Shaft")
            {
                Scale = new(1.4f, 1.4f, 1),
                Components = { new Rig { Figure = "buildings/hole", Layer = SortingLayer.Ground, Order = -8, HasRim = true, ["lid"] = { Visible = false } } },
            },
            bubble.Box, outside,
        ]);
        chamber.Contents.Children.Add([
            new SceneObject("Ladder")
            {
                Position = new(WayOut, 0, 0),
                Components = { new SpriteRenderer { Picture = "props/ladder", Layer = SortingLayer.Ground, Order = -10, HasRim = true } },
            },
            Chamber.Daylight(WayOut), Chamber.Lamp(Pigs - 1, 3, PointLight.Warm, reach: 8, strength: 0.7f),
        ]);
        chamber.Root.Children.Add([
            new SceneObject("Event") { Components = { hole, mind, mind.allPossibleStates } }, container, pigs, burrow, inside,
            Pieces.Range("Spot", near, width: 12, height: 4, ahead: Pigs), Mound(),
        ]);
        return chamber;
    }

    /// <summary>A woodcutter who cannot leave the shaft by himself.</summary>
    public static SceneObject Trapped()
    {
        var pig = WoodcutterTemplate.Build();
        var unit = pig.Require<UnitObject>();
        (unit.Movement.useTransformValue, unit.InDungeon) = (true, true);
        pig.Add(new BoundsSetter());
        return pig;
    }

    /// <summary>The grave of a vampire. The hero finds a stake in it.</summary>
    static SceneObject Mound()
    {
        var rig = new Rig { Figure = "props/heap-earth", Layer = SortingLayer.Ground, Order = -4, HasRim = true };
        var looks = new BuildingLayer { rig = rig, owns = static _ => true };
        var (head, stake) = (Loose("Head", "figures/vampire/head", 1.2f, 0.9f), Loose("Stake", "props/stake", 1.4f, 0.5f));
        var found = new FoundTool { functions = [new CanKillVampires()] };
        found.onFound.Add(
            () => found.Object.Scene!.Find<PopupCreator>()?.ShowPopup(
                found.Position + new Vector3(0, 4.6f, 0), StakeFound, size: 1, order: AboveWords, isBold: true, Look.Gold));
        stake.Children.Add(new SceneObject("Found")
        {
            Layer = CollisionLayers.Zone,
            Components = { new BoxCollider { IsTrigger = true, Size = new(1.4f, 3, 1) }, found, new PointLight { OuterRadius = 3.5f, Intensity = 0.7f } },
        });
        var voice = new AudioSource { Group = SoundGroups.Sounds };
        var damage = new StagedDestructionObjects { structureForeground = looks, source = voice, damageSound = Sounds.Shovel };
        return new("Mound")
        {
            Position = new(HoleMound - Hole + WayOut, 0, 0),
            Layer = CollisionLayers.Prop,
            Components =
            {
                new HoleBury { MaxHealth = 60, _stageDestruction = damage, _vampireHead = head.Require<Body>(), _stickItem = stake.Require<Body>() },
                new BoxCollider { Center = new(0, 1, 0), Size = new(2, 2, 1) }, damage, voice, rig, looks,
            },
            Children =
            {
                head, stake,
                new SceneObject("Standing stake")
                {
                    Position = new(0.2f, 1.2f, 0),
                    Components = { new SpriteRenderer { Picture = "props/stake", Layer = SortingLayer.Ground, Order = -5, HasRim = true } },
                },
            },
        };
    }

    internal static SceneObject Loose(string name, string picture, float height, float size) => new(name)
    {
        Active = false,
        Layer = CollisionLayers.Loose,
        Position = new(0, height, 0),
        Components =
        {
            new Body { Mass = 1 },
            new BoxCollider { Size = new(size, size, 1) },
            new SpriteRenderer { Picture = picture, Layer = SortingLayer.Units, Order = 2, HasRim = true },
        },
    };

    static SceneObject Place(string name, float x) => new(name) { Position = new(x, 0, 0) };

    static SceneObject Voice() => new("Voice")
    {
        Position = new(0, 2, 0),
        Components = { Pieces.Heard(new AudioManager()) },
    };
}
