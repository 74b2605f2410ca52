using Fenholt.Buildings;
using Fenholt.Characters.Enemies.Melee.Vampires;
using Fenholt.Engine;
using Fenholt.Level;
using Fenholt.Reusable;
using Fenholt.Tests.Level;

namespace Fenholt.Tests.Units;

/// <summary>A vampire on the ground, with the places from which it can be killed.</summary>
static class LaidVampire
{
    public static KillVampireInteractionZone Put(World world, float x)
    {
        var (stand, monks) = (new StayPoint(), new StayPoint());
        var vampire = new Vampire { movement = new Movement { yOffset = -4 } };
        var zone = new KillVampireInteractionZone
        {
            maxRecruits = 1, stayPoints = [monks], _vampire = vampire, _playerStayPoint = stand, vampireAnimator = new(), _vampireKeyboardInteractable = new KeyboardInteractable(),
        };
        world.Scenes.Active.Add(new SceneObject("Vampire")
        {
            Position = new(x, -4, 0),
            Components =
            {
                vampire.movement, vampire, new Animator { Controller = new() { Triggers = ["DieOfPlayer", "DieOfMonk"], States = { new AnimatorState("Lie") } } }, zone.vampireAnimator,
            },
            Children =
            {
                new SceneObject("Zone") { Layer = CollisionLayers.Zone, Components = { new BoxCollider { IsTrigger = true, Size = new(2, 4, 1) }, zone } },
                new SceneObject("Key")
                {
                    Layer = CollisionLayers.Sense,
                    Components =
                    {
                        new BoxCollider { IsTrigger = true, Size = new(3, 4, 1) }, new LightWeightSpotRange { layers = [CollisionLayers.Player] },
                        zone._vampireKeyboardInteractable,
                    },
                },
                new SceneObject("Stand") { Position = new(0.5f, 0, 0), Components = { stand } },
                new SceneObject("Monks") { Position = new(-1.6f, 0, 0), Components = { monks } },
            },
        });
        world.Run(0.1f);
        return zone;
    }
}
