namespace Fenholt.Actors;

/// <summary>
/// Ends a character's doings with its death: it neither thinks nor walks nor stands in anybody's way.
/// Who comes back is switched on again, with a fresh mind.
/// </summary>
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
