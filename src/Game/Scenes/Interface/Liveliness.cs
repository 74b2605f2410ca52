namespace Fenholt.Scenes;

/// <summary>Lets a control grow a little, with a sound, when the pointer or the selection reaches it.</summary>
public sealed class Liveliness : Component
{
    const float Seconds = 0.12f;

    public float growth = 1.04f;

    /// <summary>How much larger than the control its selection frame is.</summary>
    public float rim = 14;

    /// <summary>Grows instead of the control. For controls that animate their own size.</summary>
    public SceneObject? subject;

    SoundsPlayer? _soundsPlayer;
    SceneObject? _frame;
    Selectable _control = null!;

    [Inject(Optional = true)]
    void Construct(SoundsPlayer? soundsPlayer) => _soundsPlayer = soundsPlayer;

    protected override void OnCreated()
    {
        _control = Object.Require<Selectable>();
        _control.onHighlight.AddListener(Answer);
    }

    Transform Subject => subject?.Transform ?? Transform;

    /// <summary>Marks a control that was selected before this component was enabled.</summary>
    protected override void OnEnabled() => Frame(IsSelectedByKeys);

    protected override void OnDisabled()
    {
        Subject.KillTweens();
        Subject.LocalScale = Vector3.One;
    }

    void Answer(bool isLit)
    {
        if (!IsActiveAndEnabled) return;
        var grows = isLit && _control.IsUsable;
        Subject.KillTweens();
        Subject.ScaleTo(grows ? growth : 1, Seconds).Eased(Ease.OutQuad).Unscaled();
        if (grows) _soundsPlayer?.PlayOneTime(Sounds.Hover);
        Frame(grows && IsSelectedByKeys);
    }

    bool IsSelectedByKeys => _control.IsSelected && World.Input.LastDevice != "Mouse";

    /// <summary>Marks the selection of keys and gamepad. Not all controls have a highlighted picture.</summary>
    void Frame(bool isShown)
    {
        if (_control.Looks.Length > 0 || _frame is null && !isShown) return;
        if (_frame is null)
        {
            _frame = Widgets.Framed("Focus", "interface/focus", new UIRect { Fills = true, Size = new(rim, rim) });
            _frame.Require<Image>().TakesPointer = false;
            Subject.Object.Children.Add(_frame);
            // Draw the frame behind the price, which overlaps the edge of a card.
            _frame.Transform.SetFirstSibling();
        }
        _frame.SetActive(isShown);
    }
}
