using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The first view of the red moon. The game stops while the camera shows the whole sky above the village.</summary>
static class RedMoonView
{
    /// <summary>Seconds for each way of the camera, and for the view between them.</summary>
    const float Glides = 2, Looks = 1;

    /// <summary>Field of view in degrees, and how much higher the camera is.</summary>
    const float Wider = 52, Higher = 2.6f;

    /// <summary>Moves the moon quickly above the mountains on this night: seconds, and the fraction of its path.</summary>
    const float Rises = 2.4f, RisesBy = 0.3f;

    /// <summary>The bars grow to twice this height.</summary>
    const float BarHeight = 64;

    public static SceneObject Build(BloodMoonController moon, Player hero, LevelHud hud)
    {
        var borders = new ScreenBorders();
        var (upper, lower) = CutsceneScreen.Bars(BarHeight);
        upper.Transform.LocalScale = lower.Transform.LocalScale = new(1, 0, 1);
        var bars = Screen("Red moon", ScreenOrder.Counters + 1, upper, lower);
        bars.Add(borders);
        var eye = new VirtualCamera { FieldOfView = Wider };
        var voice = new AudioSource { Everywhere = true, Group = SoundGroups.Sounds };
        var sight = new FirstSight
        {
            moon = moon, hero = hero, counters = hud.Windows.gameplayCanvas.Require<CanvasGroup>(), signs = new() { Enabled = false },
            view = new CutScene { blackBorders = borders, zoomCamera = eye },
        };
        hud.Story.Interruptions.Add(() => sight.signs.Enabled);
        moon.onRise.Bind(() =>
        {
            voice.PlayOneShot(Sounds.RedMoon.RandomClip);
            sight.Enabled = true;
        });
        return new("RedMoonView")
        {
            Components = { sight.view, sight.signs, sight, voice }, Children = { bars, new SceneObject("Eye") { Components = { eye } } },
        };
    }

    /// <summary>Waits until the hero is above the ground. The game is paused during the view, because the hero may be in a fight.</summary>
    sealed class FirstSight : Component
    {
        const float Fades = 0.4f;

        public required BloodMoonController moon;
        public required Player hero;
        public required CanvasGroup counters;
        public required CutScene view;
        public required WithoutSigns signs;

        public FirstSight() => Enabled = false;

        UserInterface _counters = null!;

        [Inject]
        void Construct(UserInterface counters) => _counters = counters;

        protected override void OnFrame()
        {
            if (hero.InDungeon || moon.moon is not { } body) return;
            Enabled = false;
            World.Tweens.Run(body, 0, RisesBy, Rises, share => body.headStart = share).Eased(Ease.OutSine).Unscaled();
            view.StartRoutine(Look());
        }

        IEnumerator<Wait> Look()
        {
            var brain = Object.Scene!.Find<CameraBrain>()!;
            var usual = brain.DefaultBlendTime;
            (brain.DefaultBlendTime, signs.Enabled) = (Glides, true);
            _counters.DeactiveInterface();
            counters.FadeTo(0, Fades).Unscaled();
            view.ZoomTo(new(hero.Position.X, Landscape.EyeHeight + Higher, -Camera.UsualDistance), Looks);
            yield return Wait.RealSeconds(Glides + Looks + Glides);
            (brain.DefaultBlendTime, signs.Enabled) = (usual, false);
            _counters.ActiveInterface();
            counters.FadeTo(1, Fades).Unscaled();
        }
    }
}
