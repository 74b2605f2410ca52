using static Fenholt.Scenes.Landscape;
using static Fenholt.Scenes.Stage;

namespace Fenholt.Scenes;

/// <summary>The picture of the loading screens: the hero walks along a road at night with his torch.</summary>
public static class LoadingPicture
{
    /// <summary>
    /// The road starts outside the area of all levels, because the level and the loading screen are open at the same time for a moment.
    /// </summary>
    public const float Start = 1200;

    /// <summary>Matches the speed of his steps, and lasts longer than any scene should need to load.</summary>
    const float Way = 64, Seconds = 22;

    /// <summary>The number of sections of the road.</summary>
    const int Stages = 8;

    /// <summary>The moon is beside the game's title and above the mountains.</summary>
    const float MoonAside = 10, MoonHeight = 7;

    /// <param name="setsOut">True if he starts to walk at once.</param>
    public static SceneObject Build(bool setsOut)
    {
        var legs = new Animator { Controller = TorchBearer };
        var traveller = new SceneObject("Traveller")
        {
            Position = new(Start, 0, 0),
            Children = { Night(0, MoonAside, MoonHeight), Hero(legs), Lamp(1, -2, 8) },
        };
        var picture = new SceneObject("LoadingPicture")
        {
            Children = { traveller, Landscape.Build(Start, Start + Way), Scenery.Build(Start - 20, Start + Way + 20, seed: 5) },
        };
        if (setsOut) picture.Children.Add(Journey(traveller, legs));
        return picture;
    }

    static SceneObject Hero(Animator legs) => new("Hero")
    {
        Position = new(0, Ground - 0.4f, 0),
        Scale = new(1.2f, 1.2f, 1),
        Components = { new Rig { Figure = "figures/hero", Layer = SortingLayer.Units, HasRim = true }, legs, new LoadScreenMCView() },
        Children =
        {
            new SceneObject("Shadow") { Components = { new SpriteRenderer { Picture = "effects/shadow", Layer = SortingLayer.Units, Order = -1 } } },
        },
    };

    static SceneObject Journey(SceneObject traveller, Animator legs)
    {
        SceneObject[] places =
        [
            .. Enumerable.Range(0, Stages + 1).Select(static stage => new SceneObject("Place") { Position = new(Start + stage * Way / Stages, 0, 0) }),
        ];
        var movement = new LoadScreenMCMovement
        {
            _mcObject = traveller, _timeSpentOnMovement = Seconds / Stages,
            _levelsteps = [.. places.Zip(places.Skip(1), static (from, to) => new LoadScreenMCSteps(from.Transform, to.Transform)), new(places[^1].Transform)],
        };
        return new SceneObject("Journey") { Components = { movement, new Walk { movement = movement, legs = legs } }, Children = { places } };
    }

    sealed class Walk : Component
    {
        public required LoadScreenMCMovement movement;
        public required Animator legs;

        protected override void OnFirstRun() => StartRoutine(Go());

        IEnumerator<Wait> Go()
        {
            legs.SetBool("Walk", true);
            yield return Wait.For(movement.StartRoutine(movement.BeginMapMovement(0, Stages)));
            legs.SetBool("Walk", false);
        }
    }
}
