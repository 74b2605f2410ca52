namespace Fenholt.UI;

/// <summary>Hints on the screen that belong to an object, shown while the hero stands at it.</summary>
public class HintBar : Component, IPlayerTrigger
{
    public Template?[] panel = [];

    protected BaseHint?[] _panels = [];

    public bool isTriggered { get; protected set; }

    protected override void OnCreated() => _panels = CopiesOf(panel);

    protected override void OnFirstRun()
    {
        foreach (var hint in _panels) HidePanel(hint);
    }

    public virtual void PlayerEnterTrigger()
    {
        foreach (var hint in _panels) ShowPanel(hint);
        isTriggered = true;
    }

    public virtual void PlayerExitTrigger()
    {
        foreach (var hint in _panels) HidePanel(hint);
        isTriggered = false;
    }

    public virtual void HidePanel(BaseHint? panel) => panel?.Hide();
    public virtual void ShowPanel(BaseHint? panel) => panel?.Appear();

    protected BaseHint?[] CopiesOf(Template?[] templates) => Array.ConvertAll(templates, template => BaseHint.Copy(template, Object.Scene!));

    // The copies belong to the canvas, so they are not destroyed with this object.
    protected override void OnDestroyed()
    {
        foreach (var hint in _panels)
            if (hint.Alive())
                hint.Object.Destroy();
    }
}
