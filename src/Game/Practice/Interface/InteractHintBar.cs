/*
 * Copies a hint template into the scene on creation, hides it on the first run, and shows or hides
 * it as colliders that carry a Player enter or leave the trigger.
 */
namespace Fenholt.Practice;

/// <summary>Shows a hint while the player is within its trigger.</summary>
public class InteractHintBar : Component
{
    public Template? _panel;

    BaseHint? _hint;

    protected override void OnCreated() => _hint = BaseHint.Copy(_panel, Object.Scene!);
    protected override void OnFirstRun() => HidePanel();

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Get<Player>() is not null) ShowPanel();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Get<Player>() is not null) HidePanel();
    }

    public virtual void HidePanel() => _hint?.Hide();
    public virtual void ShowPanel() => _hint?.Appear();

    protected override void OnDestroyed()
    {
        // The check covers a copy that is already gone, for instance because its scene was torn
        // down first.
        if (_hint.Alive()) _hint.Object.Destroy();
    }
}
