/*
 * Builds the warnings of a level in one constructor and links them to the waves, the big-wave
 * controller and the health view of the hall. Sign makes one picture for a danger and a side, and
 * Edge lays the pictures of a side into one place. The watching components get these signs, the
 * message box and their sounds as references. The level has to add Roots to its scene, put Signs
 * into the screen with the counters, and call ShowWith so that the messages follow those counters.
 */
using static Fenholt.Scenes.LevelHudValues;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Warnings during a day: messages, sounds, and signs at the edge of the screen from which danger comes.</summary>
public sealed class LevelNews
{
    readonly SceneObject _words;

    /// <param name="hall">Shows the health of the town hall.</param>
    public LevelNews(WaveMaster waves, BigWaveAlertController bigWaves, BarricadeUIView hall)
    {
        var (box, alerts) = AlertBox.Build(new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(20, -290), Size = new(640, 150) });
        (Alerts, _words) = (alerts, Screen("Alerts", ScreenOrder.Level + 1, box));
        var appearer = alerts._alertDialogueBox.DialogueAppearer;
        appearer._dialogueBox.Add(new StepsAside { box = appearer });
        var fallen = new FallenPigsWatch { left = Sign("pig", left: true), right = Sign("pig", left: false), cry = Sounds.PigLost };
        var attack = new AttackSign { waveMaster = waves, left = Sign("wave", left: true), right = Sign("wave", left: false), horn = Sounds.WaveAlert };
        (bigWaves.leftWaveAlert, bigWaves.rightWaveAlert, bigWaves.bigWaveAlertLine) = (Sign("big-wave", left: true), Sign("big-wave", left: false), BigWave);
        // The controller comes from LevelRules, which leaves its signs and lines unset. They are
        // filled in here, on the same object.
        bigWaves.redMoonLine = [new(Phrase.Of("hunt.moon-tonight"))];
        // Both sides keep the order pig, attack, big wave, because Edge takes the order as the
        // rank. The signs are not part of Roots.
        Signs =
        [
            Edge(Anchors.Left, fallen.left, attack.left, bigWaves.leftWaveAlert),
            Edge(Anchors.Right, fallen.right, attack.right, bigWaves.rightWaveAlert),
        ];

        // The eye is made here and placed on HallEye below, so the watch and the scene hold the
        // same camera.
        var watch = new TownHallWatch
        {
            sign = hall, alerts = alerts, alarm = HallAttacked, bell = Sounds.Alarm, danger = HallInDanger,
            eye = new() { Priority = NestViewValues.AboveAllDoors },
        };
        var alert = new BarricadeAlert
        {
            alertQueue = alerts, leftBarricadeDestroyAlert = LeftWallFell, rightBarricadeDestroyAlert = RightWallFell,
            monstersAttackingLeft = MonstersFromLeft, monstersAttackingRight = MonstersFromRight,
        };
        var fallenWalls = new FallenWallsWatch
        {
            alert = alert, lastOnLeft = LastLeftWallFell, lastOnRight = LastRightWallFell, horn = Sounds.WaveAlert,
        };
        Roots =
        [
            _words,
            new("News") { Components = { attack, alert, fallenWalls, watch, fallen } },
            new("HallEye") { Active = false, Position = new(0, Landscape.EyeHeight, -Camera.UsualDistance), Components = { watch.eye } },
        ];
    }

    public AlertsQueueHolder Alerts { get; }

    /// <summary>One place at each edge, for the screen with the counters.</summary>
    public IReadOnlyList<SceneObject> Signs { get; }
    public IReadOnlyList<SceneObject> Roots { get; }

    /// <summary>Hides the messages together with the counters, because windows cover them.</summary>
    public void ShowWith(SceneObject counters) => _words.Components.Add([new CanvasGroup(), new FadesWith { canvas = counters }]);

    static BigWaveAlertView Sign(string danger, bool left)
    {
        // One picture serves both sides: it is mirrored for the left. It fills its parent, so the
        // three signs of an edge cover each other and MostUrgentSign needs their images in order.
        var sign = Picture(new UIRect { Fills = true }, $"interface/danger/{danger}");
        sign.Require<Image>().FlipX = left;
        return sign.Add(new BigWaveAlertView());
    }

    /// <param name="signs">Starting with the most urgent.</param>
    static SceneObject Edge(Vector2 edge, params BigWaveAlertView[] signs)
    {
        // The offset points into the screen: +24 from the left edge, -24 from the right. An anchor
        // other than Left is treated as the right one.
        var place = new UIRect { Anchor = edge, AnchoredPosition = new(edge == Anchors.Left ? 24 : -24, 0), Size = new(160, 160) };
        var area = Area(place, [.. signs.Select(static sign => sign.Object)]);
        area.Add(new MostUrgentSign { signs = [.. signs.Select(static sign => sign.Require<Image>())] });
        return area;
    }
}
