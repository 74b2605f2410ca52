/*
 * Highlights the hero until the stick is first used. The lesson listens from Init on, not from its
 * entry, so earlier walking counts too and OnEnterState then ends it at once.
 */
namespace Fenholt.Story;

/// <summary>Shows how to walk, unless the player already does.</summary>
public sealed class TutorialJoystickState : TutorialState
{
    /// <summary>Highlights the hero.</summary>
    public readonly TutorialMasker tutorialMasker = new();

    VirtualStick _joystic = null!;
    [Inject(Optional = true)] DayMemory? _memory = null;

    /// <summary>Also true if he walked before he left and returned to the same evening.</summary>
    public bool HasWalked { get; private set; }

    [Inject]
    void Construct(PlayerControls controls) => _joystic = controls.Move;

    public override void Init(TutorialManager manager, TutorialUIElements UIElements)
    {
        base.Init(manager, UIElements);
        _joystic.OnJoysticClicked += JoystickClicked;
        // True only for a single remembered number above 0: [1] matches, while [0], null or a
        // missing memory gives false.
        HasWalked = _memory?.Recall("first steps", () => [HasWalked ? 1 : 0]) is [> 0];
    }

    public override void OnEnterState()
    {
        if (HasWalked)
        {
            manager.SetNewState(null);
            return;
        }
        base.OnEnterState();
        tutorialMasker.ViewMask();
    }

    public override void OnExitState()
    {
        tutorialMasker.ResetView();
        base.OnExitState();
    }

    public void JoystickClicked()
    {
        // Set even when another lesson is current, so that this one is skipped later.
        HasWalked = true;
        _joystic.OnJoysticClicked -= JoystickClicked;
        if (IsCurrent) manager.SetNewState(null);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Needed if the player never touched the stick; otherwise the handler is already gone and
        // this does nothing.
        _joystic.OnJoysticClicked -= JoystickClicked;
    }
}
