/*
 * Builds a scene with a camera and a fixed number of pigs that walk without end. Walker derives
 * the figure, speed, lane and starting place of each pig from its index alone, so each run has the
 * same crowd. A pig's StrollState orders its Movement left or right, and the steps of that
 * Movement switch the animation.
 */
namespace Fenholt.Scenes;

/// <summary>A crowd of walking pigs, as many as a level can have, to measure the time for a frame.</summary>
public static class CrowdPage
{
    /// <summary>
    /// Must stay above one, because Walker divides by this number less one.
    /// </summary>
    public const int Characters = 150;

    const float Street = 30, Lane = 3;

    static readonly string[] s_figures =
        ["figures/pig+figures/woodcutter", "figures/pig+figures/archer", "figures/pig+figures/farm-worker", "figures/pig+figures/monk"];

    /// <summary>
    /// One controller serves the whole crowd, while each pig has its own Animator. "Walk" is the
    /// only condition, and its two transitions are opposites.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walk"],
        States =
        {
            new AnimatorState("Idle", PigClips.Idle).To("Walk", "Walk"),
            new AnimatorState("Walk", PigClips.Walk).To("Idle", "!Walk"),
        },
    };

    public static SceneDefinition Scene { get; } = new("crowd", scene =>
    {
        scene.Add(new SceneObject("Camera")
        {
            Position = new(0, Landscape.EyeHeight, -Camera.UsualDistance),
            Components = { new Camera { Background = Color.Hex("#9dbb8f") } },
        });
        for (var i = 0; i < Characters; i++) scene.Add(Walker(i));
    });

    static SceneObject Walker(int index)
    {
        // Five speeds from 1.5 to 2.5 and four lanes at 0, 3, 6 and 9 above the ground. Figures
        // also repeat after four, so each lane holds one trade.
        var movement = new Movement
        {
            MaxSpeed = 1.5f + index % 5 * 0.25f, Acceleration = 10, deceleration = 20, YOffset = Landscape.Ground + index % 4 * Lane,
        };
        var (rig, animator) = (new Rig { Figure = s_figures[index % s_figures.Length] }, new Animator { Controller = s_moves });
        var near = new LightWeightSpotRange { layers = [CollisionLayers.Unit] };
        Pieces.OnSteps(movement, walks => animator.SetBool("Walk", walks));
        var stroll = new StrollState { movement = movement, left = -Street / 2, right = Street / 2 };
        // Spreads the pigs evenly from -15 to 15: index 0 gives 30 * (0 - 0.5), index 149 gives 30
        // * (1 - 0.5). The 1f forces a division of floats; with integers, all but the last pig
        // would start at -15.
        return new SceneObject("Walker")
        {
            Position = new(Street * (index / (Characters - 1f) - 0.5f), movement.YOffset, 0),
            Layer = CollisionLayers.Unit,
            Components = { movement, new BoxCollider { Size = new(0.5f, 2, 1), Center = new(0, 1.2f, 0) } },
            Children =
            {
                Pieces.Figure(rig, animator, movement, shadowWidth: 1.5f),
                new SceneObject("Mind") { Components = { Pieces.Mind(stroll), stroll } },
                // The lanes are so close that each range holds about five other pigs.
                Pieces.Range("Near", near, width: 3.5f, height: 1.5f),
            },
        };
    }

    /// <summary>Walks up and down the street.</summary>
    sealed class StrollState : State
    {
        public required Movement movement;
        public required float left, right;

        /// <summary>
        /// Starts false, so each pig first walks to the right.
        /// </summary>
        bool _goesLeft;

        public override State RunCurrentState()
        {
            // The direction changes only beyond an end. Between the ends the last choice stays,
            // which keeps a pig from turning back at once.
            if (movement.Position.X > right) _goesLeft = true;
            else if (movement.Position.X < left) _goesLeft = false;
            if (_goesLeft) movement.GoLeft();
            else movement.GoRight();
            // Returns itself, so the pig never leaves this state.
            return this;
        }
    }
}
