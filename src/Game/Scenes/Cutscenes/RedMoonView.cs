using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The first sight of the red moon: for a moment the village holds its breath, and the whole sky is seen above it.</summary>
static class RedMoonView
{
    /// <summary>Seconds, of the eye on each way and between them.</summary>
    const float Glides = 2, Looks = 1;

    /// <summary>Degrees from the lower to the upper edge of the screen, and how much higher the eye stands.</summary>
    const float Wider = 52, Higher = 2.6f;

    /// <summary>On this night the moon comes over the mountains at once: seconds, and the share of its way.</summary>
    const float Rises = 2.4f, RisesBy = 0.3f;

    /// <summary>Grows to twice this.</summary>
    const float BarHeight = 64;

    public static SceneObject Build(BloodMoonController moon, Player hero, LevelHud hud)
    {
        var borders = new ScreenBorders();
        var (upper, lower) = CutsceneScreen.Bars(BarHeight);
        upper.Transform.LocalScale = lower.Transform.LocalScale = new(1, 0, 1);
        var bars = Screen("Red moon", ScreenOrder.Fortune + 1, upper, lower);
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

    /// <summary>Waits for whoever is underground. The game stands still meanwhile, so that a fight can wait, too.</summary>
    sealed class FirstSight : Component
    {
        const float Fades = 0.4f;

        public required BloodMoonController moon;
        public required Player hero;
        public required CanvasGroup counters;
        public required CutScene view;
        public required WithoutSigns signs;

        public FirstSight() => Enabled = false;

        UserInterface _fortune = null!;

        [Inject]
        void Construct(UserInterface fortune) => _fortune = fortune;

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
            _fortune.DeactiveInterface();
            counters.FadeTo(0, Fades).Unscaled();
            view.ZoomTo(new(hero.Position.X, Landscape.EyeHeight + Higher, -Camera.UsualDistance), Looks);
            yield return Wait.RealSeconds(Glides + Looks + Glides);
            (brain.DefaultBlendTime, signs.Enabled) = (usual, false);
            _fortune.ActiveInterface();
            counters.FadeTo(1, Fades).Unscaled();
        }
    }
}
