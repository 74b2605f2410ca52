namespace Fenholt.Scenes;

/// <summary>A control grows a little and clicks when the pointer or the selection comes to it.</summary>
public sealed class Liveliness : Component
{
    const float Seconds = 0.12f;

    public float growth = 1.04f;

    /// <summary>By how much the frame around a chosen control is larger.</summary>
    public float rim = 14;

    /// <summary>What grows in place of the control, for one that moves itself.</summary>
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

    /// <summary>A window selects its first control before this component can hear of it.</summary>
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

    /// <summary>Keys and gamepad have no pointer that shows where they are, and not every control has a brighter look.</summary>
    void Frame(bool isShown)
    {
        if (_control.Looks.Length > 0 || _frame is null && !isShown) return;
        if (_frame is null)
        {
            _frame = Widgets.Framed("Focus", "interface/focus", new UIRect { Fills = true, Size = new(rim, rim) });
            _frame.Require<Image>().TakesPointer = false;
            Subject.Object.Children.Add(_frame);
            // Behind the price that hangs over the rim of a card.
            _frame.Transform.SetFirstSibling();
        }
        _frame.SetActive(isShown);
    }
}
