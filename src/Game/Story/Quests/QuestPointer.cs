namespace Fenholt.Story;

/// <summary>An arrow that hangs above the place of the quest, or shows from its own place on the screen to which side the place is.</summary>
public class QuestPointer : Component
{
    /// <summary>Points right, and moves inside this element.</summary>
    public Image _image = null!;
    public float _appearTime, _blinkTime, _blinkDistance;

    /// <summary>The text of the quest. Without it, an arrow at the edge of the screen would not be understood.</summary>
    public Label? _words;

    GuideArrow _arrow = null!;
    Player _player = null!;

    public QuestDestination? Destination { get; private set; }

    [Inject]
    void Construct(Player player) => _player = player;

    protected override void OnCreated()
    {
        _arrow = new(Require<UIRect>(), Object.GetAbove<Canvas>()!);
        _image.Color = _image.Color.WithAlpha(0);
    }

    protected override void OnFirstRun() =>
        _image.Transform.MoveLocallyTo(new(-_blinkDistance, 0, 0), _blinkTime).Eased(Ease.InOutSine).Unscaled().Forever(LoopKind.Yoyo);

    // In the late frame, when the camera has already moved.
    protected override void OnLateFrame()
    {
        if (Destination is null) return;
        if (!Destination.Alive()) SetDestination(null);
        else if (Destination.IsVisible) LockOnTarget(Destination);
        else LoseSight(Destination);
    }

    public void SetDestination(QuestDestination? destination)
    {
        if (destination is null && Destination is null) return;
        Destination = destination;
        Fade(destination is null ? 0 : 1);
    }

    protected void Fade(float alpha)
    {
        World.Tweens.Complete(_image);
        _image.FadeTo(alpha, _appearTime).Unscaled();
    }

    protected virtual void LockOnTarget(QuestDestination target)
    {
        // During a fight at the place the arrow is not needed, and would cover texts.
        _image.Enabled = !_player.EnemiesNear;
        _arrow.HangOver(target.PointerPlace);
    }

    protected virtual void LoseSight(QuestDestination target)
    {
        _image.Enabled = _words is not { Text.Length: 0 };
        _arrow.PointAside(left: target.Position.X < _player.Position.X);
    }
}

/// <summary>Only shown while its place is in view, so that the main arrow can use the edge of the screen.</summary>
public sealed class IndependentQuestPointer : QuestPointer
{
    bool _isShown = true;

    protected override void LockOnTarget(QuestDestination target)
    {
        base.LockOnTarget(target);
        Show(true);
    }

    protected override void LoseSight(QuestDestination target) => Show(false);

    void Show(bool isShown)
    {
        if (isShown == _isShown) return;
        _isShown = isShown;
        Fade(isShown ? 1 : 0);
    }
}
