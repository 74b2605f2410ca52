using Fenholt.Buildings;
using Fenholt.Characters.Enemies.Melee.Vampires;
using Fenholt.Characters.PlayerCharacter;
using Fenholt.Engine;
using Fenholt.Level;
using Fenholt.Reusable;

namespace Fenholt.Tests.Units;

public class VampireKillTests
{
    readonly Vampire _vampire = new() { movement = new Movement { yOffset = -4 } };

    [Fact]
    public void Stakes_a_lying_vampire_and_is_free_again_after_five_seconds()
    {
        using var field = new HeroField();
        Lay(field);
        field.Hold(Key.F, 0.1f);
        Assert.Equal(VampireState.Live, _vampire.VampireState);

        field.Part<VampireKiller>().SetCanKillVampires(true);
        field.Run(0.1f);
        field.Hold(Key.F, 0.1f);
        Assert.Equal((VampireState.Dead, 1.5f), (_vampire.VampireState, field.Hero.Position.X));
        field.Hold(Key.D, 4.7f);
        Assert.Equal(1.5f, field.Hero.Position.X);
        field.Hold(Key.D, 0.5f);
        Assert.True(field.Hero.Position.X > 2);
    }

    [Fact]
    public void Whoever_comes_too_late_is_free_at_once()
    {
        using var field = new HeroField();
        var zone = Lay(field);
        field.Part<VampireKiller>().SetCanKillVampires(true);
        field.Run(0.1f);
        zone.Enabled = false;
        field.Hold(Key.F, 0.1f);
        field.Hold(Key.D, 0.5f);
        Assert.True(field.Hero.Position.X > 2);
        Assert.Equal(VampireState.Live, _vampire.VampireState);
    }

    KillVampireInteractionZone Lay(HeroField field)
    {
        var stand = new StayPoint();
        var zone = new KillVampireInteractionZone
        {
            _vampire = _vampire, _playerStayPoint = stand, vampireAnimator = new(), _vampireKeyboardInteractable = new KeyboardInteractable(),
        };
        field.World.Scenes.Active.Add(new SceneObject("Vampire")
        {
            Position = new(1, -4, 0),
            Components = { _vampire.movement, _vampire, new Animator { Controller = new() { Triggers = ["DieOfPlayer"], States = { new AnimatorState("Lie") } } }, zone.vampireAnimator },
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
            },
        });
        field.Run(0.1f);
        return zone;
    }
}
