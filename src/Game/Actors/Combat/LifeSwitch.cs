namespace Fenholt.Actors;

/// <summary>Disables the behaviour, movement and collider of a dead character. If it is used again, it is enabled again and starts idle.</summary>
public sealed class LifeSwitch : Component
{
    public StateManager machine = null!;
    public Movement movement = null!;
    public Collider collider = null!;

    public void SwitchOff()
    {
        machine.Enabled = false;
        collider.Enabled = false;
        movement.FullStop();
        movement.Enabled = false;
    }

    public void SwitchOn()
    {
        machine.SwitchState("idle");
        machine.Enabled = true;
        collider.Enabled = true;
        movement.Enabled = true;
    }
}
