namespace Fenholt.Enemies;

/// <summary>Starts an attack. An event of the clip deals the damage.</summary>
public sealed class VampireAttackState : State
{
    public required VampireStateLinks stateLinks;
    public required EmotionController emotions;

    public override void RunOnStart() => emotions.EmotionPlay("Angry");

    public override State? RunCurrentState()
    {
        if (stateLinks.IsDown) return stateLinks.layState;
        stateLinks.vampire.Movement.RotateTowards(stateLinks.spot.GetCollidedObject());
        stateLinks.anim.Attack();
        return stateLinks.restState;
    }
}
