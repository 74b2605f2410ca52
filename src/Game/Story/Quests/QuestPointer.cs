namespace Fenholt.Story;

/// <summary>An arrow that hangs over a place of the quest, or shows from its own place on the screen on which side that is.</summary>
public sealed class QuestPointer : Component
{
    const float Down = -90;

    /// <summary>Points right, and sways within this element.</summary>
    public Image _image = null!;
    public float _appearTime, _blinkTime, _blinkDistance;

    Canvas _canvas = null!;
    UIRect _rect = null!;
    Player _player = null!;
    Vector2 _initialPosition;

    public QuestDestination? Destination { get; private set; }

    [Inject]
    void Construct(Player player) => _player = player;

    protected override void OnCreated()
    {
        (_canvas, _rect) = (Object.GetAbove<Canvas>()!, Require<UIRect>());
        _initialPosition = _rect.AnchoredPosition;
        _image.Color = _image.Color.WithAlpha(0);
    }

    protected override void OnFirstRun() =>
        _image.Transform.MoveLocallyTo(new(-_blinkDistance, 0, 0), _blinkTime).Eased(Ease.InOutSine).Unscaled().Forever(LoopKind.Yoyo);

    // After the camera has moved.
    protected override void OnLateFrame()
    {
        if (Destination is null) return;
        if (!Destination.Alive()) SetDestination(null);
        else if (Destination.IsVisible) LockOnTarget(Destination);
        else ShowSide(Destination);
    }

    public void SetDestination(QuestDestination? destination)
    {
        if (destination is null && Destination is null) return;
        Destination = destination;
        Fade(destination is null ? 0 : 1);
    }

    void Fade(float alpha)
    {
        World.Tweens.Complete(_image);
        _image.FadeTo(alpha, _appearTime).Unscaled();
    }

    void LockOnTarget(QuestDestination target)
    {
        Transform.Position = _canvas.FromWorld(target.PointerPlace);
        (Transform.LocalAngle, Transform.LocalScale) = (Down, Vector3.One);
    }

    void ShowSide(QuestDestination target)
    {
        _rect.AnchoredPosition = _initialPosition;
        (Transform.LocalAngle, Transform.LocalScale) = (0, new(target.Position.X < _player.Position.X ? -1 : 1, 1, 1));
    }
}
