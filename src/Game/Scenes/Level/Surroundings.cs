using Fenholt.Effects;
using Fenholt.Level;
using static Fenholt.Scenes.SurroundingsValues;

namespace Fenholt.Scenes;

/// <summary>The land around the settlement with its sky, the light of the hours, and what is heard there.</summary>
public sealed class Surroundings
{
    /// <param name="day">Gets its sun, moon, sky and light from here.</param>
    /// <param name="usualLook">With the other one, what the blood moon changes.</param>
    /// <param name="free">Stretches without plants, for what is built there.</param>
    public Surroundings(DayNightCycle day, PostVolume usualLook, PostVolume bloodMoonLook, float left, float right, params (float From, float To)[] free)
    {
        var heavens = new Heavens(SunPath, MoonPath);
        Moon = heavens.Moon;
        var sky = new BackGroundController { morning = heavens.Morning, day = heavens.Day, evening = heavens.Evening, night = heavens.Night, cycle = day };
        heavens.Root.Add(sky);

        var dayLight = new DayLight();
        var light = new LightController { intensityCurve = Brightness };
        (day.sun, day.moon, day.scyBackGroundController, day.dayLight, day.lightColor) = (heavens.Sun, heavens.Moon, sky, light, LightColor);
        Roots =
        [
            heavens.Root,
            new("DayLight")
            {
                Components =
                {
                    dayLight, light, new LightColorSetter(),
                    new Atmosphere
                    {
                        cycle = day, dayLight = dayLight, hours = Hours, bloodMoon = BloodMoonLight, usualLook = usualLook, bloodMoonLook = bloodMoonLook,
                        sunShine = heavens.SunShine, bloodMoonSky = heavens.BloodMoonSky, clouds = heavens.Clouds,
                    },
                },
            },
            Landscape.Build(left, right),
            Scenery.Build(left, right, seed: 7, free),
            Soundscape.Build(),
            Templates.MainCamera.Build(),
        ];
    }

    public IReadOnlyList<SceneObject> Roots { get; }

    /// <summary>Turns red on the night of the blood moon.</summary>
    public Celestial Moon { get; }
}
