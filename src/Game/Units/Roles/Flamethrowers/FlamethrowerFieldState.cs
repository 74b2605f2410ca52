/*
 * Walks to the nearest flower of the assigned field, burns what is in reach and moves on when the
 * next is too far. For this it borrows the jet's attack, whose target layers it changes on start
 * and gives back in Stop.
 */
namespace Fenholt.Units;

/// <summary>Burns down a field of poisonous flowers, from its edge inwards.</summary>
public sealed class FlamethrowerFieldState : WorkState
{
    /// <summary>Out of reach of the flowers, but close enough for the flame.</summary>
    const float Distance = 2.2f, Reach = 2.8f;

    public required FlameJet jet;
    public required Flamethrower_FuelContainer _fuelContainer;
    public required LightWeightSpotRange _sightSpot;

    LayerMask _enemies;
    bool _burns;

    public override void RunOnStart()
    {
        base.RunOnStart();
        // Kept for Stop, because the fighting states use the same jet against enemies.
        _enemies = jet.attack.targetLayers;
        jet.attack.targetLayers = [CollisionLayers.Prop];
    }

    public override State? RunCurrentState()
    {
        if (recruit.Occupied || _fuelContainer.Empty || _sightSpot.Contains<Enemy>()) return idleState;
        if (recruit.WorkZone is not FlowerInteractableZone field || field.FlowersFrom(recruit.Position.X) is not [var nearest, ..] flowers)
            return idleState;
        var way = nearest.Position.X - recruit.Position.X;
        if (MathF.Abs(way) > Reach)
        {
            Burn(false);
            // Stops on the near side: from 0 to a flower at 10 it goes to 7.8, and from 20 to
            // 12.2. As Distance is less than Reach, it can burn from there.
            recruit.SetDestination(recruit.Position with { X = nearest.Position.X - MathF.Sign(way) * Distance });
        }
        else if (Stands)
        {
            recruit.Movement.RotateTowards(nearest.Position);
            // Burning flowers need no more fire.
            Burn(Array.Exists(flowers, flower => !flower.IsBurning && MathF.Abs(flower.Position.X - recruit.Position.X) < Reach));
            if (_burns) jet.Burn();
        }
        return this;
    }

    protected override void Stop()
    {
        Burn(false);
        jet.attack.targetLayers = _enemies;
        base.Stop();
    }

    void Burn(bool burns)
    {
        // Acts only on a change, since Open restarts the burst timer and Close ends the flame.
        if (burns == _burns) return;
        _burns = burns;
        if (burns) jet.Open();
        else jet.Close();
    }
}
