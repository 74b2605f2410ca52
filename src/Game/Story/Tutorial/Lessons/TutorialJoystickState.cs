namespace Fenholt.Story;

/// <summary>Shows how to walk, unless the player does so already.</summary>
public sealed class TutorialJoystickState : TutorialState
{
    /// <summary>Whoever is to walk is seen.</summary>
    public readonly TutorialMasker tutorialMasker = new();

    VirtualStick _joystic = null!;
    [Inject(Optional = true)] DayMemory? _memory = null;

    /// <summary>Also before he left, and came back to the same evening.</summary>
    public bool HasWalked { get; private set; }

    [Inject]
    void Construct(PlayerControls controls) => _joystic = controls.Move;

    public override void Init(TutorialManager manager, TutorialUIElements UIElements)
    {
        base.Init(manager, UIElements);
        _joystic.OnJoysticClicked += JoystickClicked;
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
        HasWalked = true;
        _joystic.OnJoysticClicked -= JoystickClicked;
        if (IsCurrent) manager.SetNewState(null);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _joystic.OnJoysticClicked -= JoystickClicked;
    }
}
