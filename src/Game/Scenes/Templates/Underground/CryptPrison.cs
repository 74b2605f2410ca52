using static Fenholt.Scenes.DepthsValues;

namespace Fenholt.Scenes;

/// <summary>The cage in the vampires' crypt, with a captive pig.</summary>
sealed class CryptPrison
{
    const float AboveSeat = 7.3f;

    static readonly AnimatorController s_cage = new()
    {
        Triggers = ["Open", "Drop"],
        States =
        {
            new AnimatorState("Hang", new Clip("Hang", 4) { { "cage", (0, -1.5, -4, 0), (0.5, 1.5, 4, 0), (1, -1.5, -4, 0) } })
                .To("Drop", "Drop", fade: 0).To("Unlock", "Open"),
            new AnimatorState(
                "Unlock",
                new Clip("Unlock", 1.2, loops: false) { { "lock", (0, 0, 0, 0, 1), (0.2, 40, 0, 0, 1), (0.6, 90, 0, 160, 1), (1, 90, 0, 160, 0) } })
                .To("Drop", "Drop", fade: 0).Then("Free"),
            new AnimatorState("Free", new Clip("Free", 3)
            {
                { "cage", (0, -3, -7, 0), (0.5, 3, 7, 0), (1, -3, -7, 0) }, { "lock", (0, 90, 0, 160, 0), (1, 90, 0, 160, 0) },
            }).To("Drop", "Drop", fade: 0),
            new AnimatorState(
                "Drop",
                new Clip("Drop", 0.45, loops: false) { { "cage", (0, 0, 0, 0), (0.15, 0, 0, -8), (0.78, 0, 0, 222), (0.88, 4, 0, 212), (1, 0, 0, 222) } })
            {
                IsFinal = true,
            },
        },
    };

    public CryptPrison(float x)
    {
        var near = new LightWeightSpotRange();
        var reach = Pieces.UseRange("Reach", near, width: 4, hintHeight: 6.6f, words: Phrase.Of("pay.free-pig"));
        reach.Active = false;
        var seat = new SceneObject("Seat") { Components = { new PartLink { Part = "cage" } } };
        var cage = new SceneObject("Cage")
        {
            Components = { new Rig { Figure = "props/cage", Layer = SortingLayer.Units, Order = 4, HasRim = true }, new Animator { Controller = s_cage } },
            Children = { seat },
        };
        var (voice, splinters) = (VampireCryptTemplate.Voice("Voice", 0), Pieces.Burst("effects/particles/chip", count: 26, strength: 8));
        Controller = new()
        {
            woodCutterPool = Templates.Prisoner, cageAnim = cage.Require<Animator>(), seat = seat.Transform, freeingVFX = splinters, playerSpot = near,
            audioMag = voice.Require<AudioManager>(), breakSFX = Sounds.Collapse.RandomClip, pigSFX = Sounds.PigSqueal, thanks = FromTheFreed,
        };
        Root = new("Prison")
        {
            Position = new(x, 0, 0),
            Components = { Controller },
            Children = { cage, voice, reach, new SceneObject("Splinters") { Position = new(0, 1.5f, 0), Components = { splinters } } },
        };
        var bubble = new SpeechBubble(Root.Transform, AboveSeat);
        Root.Children.Add(bubble.Box);
        Calls = new()
        {
            _dialogueAppearer = bubble.Appearer, _dialoguePlayer = bubble.Player, _lockedUnitController = Controller, _helpSpeechLines = FromTheCage,
            _whenUnlocked = FromTheOpenCage, _timeBetweenSpeech = CageCallsEvery,
        };
    }

    public SceneObject Root { get; }
    public VampireDungeon_LockedUnitController Controller { get; }

    /// <summary>Belongs to the objects that are only active while the hero is inside.</summary>
    public VampireDungeon_LockedUnitSpeechController Calls { get; }

    /// <summary>A woodcutter who cannot move until he is freed.</summary>
    public static SceneObject Prisoner()
    {
        var pig = WoodcutterTemplate.Build();
        var unit = pig.Require<WoodCutterObject>();
        var locked = WoodcutterTemplate.Chain(pig, new WoodCutterLockedObject(), new WoodCutterLockedState { stateID = "locked" });
        (unit.InDungeon, locked.Movement.Enabled) = (true, false);
        return pig;
    }
}
