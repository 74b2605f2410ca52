namespace Fenholt.Story;

/// <summary>An arrow above a target in the world. While the target is out of view, the arrow shows to which side it is.</summary>
public sealed class PointerFollower : Component
{
    const float EdgeWidth = 250, HoveringSize = 0.6f;

    /// <summary>Measured from the ground, so that it looks the same on screens of any shape.</summary>
    const float OverButton = 9.7f, OverHead = 4.1f;

    public required Canvas canvas;
    public Transform? target;

    /// <summary>Its layout is for targets on the left.</summary>
    public required UIRect PointerUI;
    public bool isButtonPosition;

    UpgradesManager? _gifts;
    Image _picture = null!;
    GuideArrow _arrow = null!;

    [Inject(Optional = true)]
    void Construct(UpgradesManager? gifts) => _gifts = gifts;

    protected override void OnCreated() => (_arrow, _picture) = (new(PointerUI, canvas), PointerUI.Require<Image>());

    // In the late frame, when the camera has already moved.
    protected override void OnLateFrame()
    {
        _picture.Enabled = _gifts is not { SelectionProccess: true };
        if (!target.Alive()) return;
        var seen = canvas.FromWorld(target.Position).X;
        if (MathF.Abs(seen) > World.Interface.Size.X / 2 - EdgeWidth) _arrow.PointAside(left: seen < 0, changesSides: true);
        else _arrow.HangOver(target.Position with { Y = GameManager.groundLevel + (isButtonPosition ? OverButton : OverHead) }, HoveringSize);
    }
}
