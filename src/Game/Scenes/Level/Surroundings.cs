using static Fenholt.Scenes.SurroundingsValues;

namespace Fenholt.Scenes;

/// <summary>The land around the settlement, with its sky, light and sounds.</summary>
public sealed class Surroundings
{
    readonly SceneObject _camera;

    /// <param name="free">Areas without plants, for buildings.</param>
    public Surroundings(LevelRules rules, float left, float right, params (float From, float To)[] free)
        : this(rules.Day, rules.UsualLook, rules.RedLook, left, right, free)
    {
        rules.BloodMoon.moon = Moon;
        var lens = rules.GameManager.Player.Object.GetBelow<ChangeLens>(includeInactive: true)!;
        Roots =
        [
            .. Roots,
            new("Lens") { Components = { new CameraLensInstaller(lens), new CameraUIInstaller(_camera.Require<Camera>()) } },
        ];
    }

    /// <param name="day">Receives the sun, the moon, the sky and the light.</param>
    /// <param name="usualLook">The effects in normal nights. The blood moon fades from these to the other ones.</param>
    /// <param name="free">Areas without plants, for buildings.</param>
    public Surroundings(DayNightCycle day, PostVolume usualLook, PostVolume bloodMoonLook, float left, float right, params (float From, float To)[] free)
    {
        var scenery = new SkyScenery(SunPath, MoonPath);
        Moon = scenery.Moon;
        var sky = new BackGroundController { morning = scenery.Morning, day = scenery.Day, evening = scenery.Evening, night = scenery.Night, cycle = day };
        scenery.Root.Add(sky);

        // The darkness of shadows depends on this radius.
        var dayLight = new DayLight { InnerRadius = 1 };
        var light = new LightController { intensityCurve = Brightness };
        (day.sun, day.moon, day.scyBackGroundController, day.dayLight, day.lightColor) = (scenery.Sun, scenery.Moon, sky, light, LightColor);
        _camera = Templates.MainCamera.Build();
        var nightFog = new NightFog(FogBeyondWalls);
        OpenAir = [Landscape.Build(left, right, (WildsValues.GraveyardLeft, WildsValues.GraveyardRight)), Air(_camera.Transform), Soundscape.Build()];
        Roots =
        [
            scenery.Root,
            new("DayLight")
            {
                Components =
                {
                    dayLight, light, new LightColorSetter(),
                    new Atmosphere
                    {
                        cycle = day, dayLight = dayLight, hours = Hours, bloodMoon = BloodMoonLight, usualLook = usualLook, bloodMoonLook = bloodMoonLook,
                        gloom = (WildsValues.GraveyardLeft, WildsValues.GraveyardRight), gloomLight = LightOverGraves, gloomHaze = HazeOverGraves,
                        sunShine = scenery.SunShine, sunRays = scenery.SunRays, moonShine = scenery.MoonShine,
                        bloodMoonSky = scenery.BloodMoonSky, clouds = scenery.Clouds, moonlight = nightFog.Moonlight,
                    },
                },
            },
            .. OpenAir,
            Scenery.Build(left, right, seed: 7, free),
            nightFog.Root,
            _camera,
        ];
    }

    public IReadOnlyList<SceneObject> Roots { get; }

    /// <summary>Turns red in the night of the blood moon.</summary>
    public Celestial Moon { get; }

    /// <summary>Objects that are hidden and silent while the hero is underground.</summary>
    public SceneObject[] OpenAir { get; }

    /// <summary>Leaves by day and fireflies at night. They appear around the camera.</summary>
    static SceneObject Air(Transform camera)
    {
        var leaves = new ParticleSystem
        {
            Picture = "effects/particles/leaf", Layer = SortingLayer.Near, Order = -20, Rate = 0.35f, Area = new(40, 3), Life = (9, 13), Size = (0.18f, 0.3f),
            Speed = (0.8f, 1.5f), Direction = (-50, -20), Angle = (0, 360), Spin = (-60, 60),
        };
        var fireflies = new ParticleSystem
        {
            Picture = "effects/glow", Layer = SortingLayer.Units, Order = 5, PlaysAtOnce = false, Rate = 4, Area = new(40, 4.5f),
            Life = (3, 6), Size = (0.09f, 0.16f),
            Speed = (0.15f, 0.6f), Lit = 0, StartColor = Color.Hex("#ffe27a"),
            Colors = new()
            {
                (0, Color.White.WithAlpha(0)), (0.2, Color.White), (0.45, Color.White.WithAlpha(0.2f)), (0.7, Color.White),
                (1, Color.White.WithAlpha(0)),
            },
        };
        return new("Air")
        {
            Components =
            {
                new CameraFollower { Target = camera },
                new TimedLights { lightDependOnLevelGroups = [new() { lights = [new() { lightParticles = [fireflies] }] }] },
            },
            Children =
            {
                new SceneObject("Leaves") { Position = new(-4, 8, Camera.UsualDistance), Components = { leaves } },
                new SceneObject("Fireflies") { Position = new(0, -3.2f, Camera.UsualDistance), Components = { fireflies } },
            },
        };
    }
}
