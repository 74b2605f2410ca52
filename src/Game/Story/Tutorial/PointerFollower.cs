namespace Fenholt.Story;

/// <summary>An arrow over something in the world; while that is out of sight, the arrow shows on which side it is.</summary>
public sealed class PointerFollower : Component
{
    const float EdgeWidth = 250, OverButton = 425, OverHead = 100, HoveringSize = 0.7f;

    public Canvas canvas = null!;
    public Transform? target;

    /// <summary>Its picture points left, and it is laid out for things on that side.</summary>
    public UIRect PointerUI = null!;
    public bool isButtonPosition;

    UpgradesManager? _gifts;
    Image _picture = null!;
    Vector2 _defaultPos;
    float _side = 1;

    [Inject(Optional = true)]
    void Construct(UpgradesManager? gifts) => _gifts = gifts;

    protected override void OnCreated() => (_defaultPos, _picture) = (PointerUI.AnchoredPosition, PointerUI.Require<Image>());

    // After the camera has moved.
    protected override void OnLateFrame()
    {
        _picture.Enabled = _gifts is not { selectionProccess: true };
        if (!target.Alive()) return;
        var arrow = PointerUI.Transform;
        var (seen, half) = (canvas.FromWorld(target.Position), World.Interface.Size.X / 2);
        if (MathF.Abs(seen.X) < half - EdgeWidth)
        {
            PointerUI.AnchoredPosition = new(canvas.Transform.PointToLocal(seen).X, isButtonPosition ? OverButton : OverHead);
            (arrow.LocalAngle, arrow.LocalScale) = (90 * _side, new(HoveringSize * _side, HoveringSize, 1));
            return;
        }
        _side = seen.X < 0 ? 1 : -1;
        PointerUI.AnchoredPosition = _defaultPos with { X = _defaultPos.X * _side };
        (arrow.LocalAngle, arrow.LocalScale) = (0, new(_side, 1, 1));
    }
}
