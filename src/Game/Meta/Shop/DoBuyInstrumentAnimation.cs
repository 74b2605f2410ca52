/*
 * Hides the icon of a card for a moment while a copy of it hops aside and fades. The copy is made
 * on the first play and used again later. _sequence also serves as the mark that an animation is
 * running: it is set in PlayAnimation and cleared by CleanupSequence, either after the end or when
 * the component is disabled.
 */
namespace Fenholt.Meta;

/// <summary>Lets a bought tool jump off its card.</summary>
public sealed class DoBuyInstrumentAnimation : Component
{
    const int MillisecondsToComplete = 600, MillisecondsToRest = 500;
    const float HopHeight = 100;

    static readonly Vector3 s_hop = new(120, 0, 0);

    Image _instrumentIcon = null!;
    Image? _iconClone;
    Sequence? _sequence;

    public void Initialize(Image icon) => _instrumentIcon = icon;

    /// <param name="complete">Not called if the previous animation is still running.</param>
    public void PlayAnimation(Action complete)
    {
        if (_sequence is not null) return;
        if (_iconClone is null)
        {
            _iconClone = new Image { KeepsAspect = true, TakesPointer = false };
            // As a child of the icon, the copy starts at its place and has its size.
            _instrumentIcon.Object.Children.Add(new SceneObject("Bought") { Components = { new UIRect { Size = _instrumentIcon.Area.Size }, _iconClone } });
        }
        _iconClone.Picture = _instrumentIcon.Picture;
        // The icon vanishes at once and is back at 0.45 s, while the copy fades from 0.2 s to 1 s.
        _sequence = World.Tweens.Sequence()
            .Insert(0, _instrumentIcon.FadeTo(0, 0))
            .Insert(0, JumpLocally(_iconClone.Transform))
            .Insert(0.2, _instrumentIcon.FadeTo(1, 0.25f))
            .Insert(0.2, _iconClone.FadeTo(0, 0.8f));
        _sequence.OnComplete(() => World.Tasks.Forget(CompleteAnim()));
        // Counted from the start, so complete runs at 0.6 s, while the copy is still fading. The
        // mark is cleared half a second after the sequence ends, so a call at 1.2 s is still
        // ignored.
        World.Tasks.Forget(Finish(complete));
    }

    public void CleanupSequence()
    {
        _sequence?.Kill();
        _sequence = null;
    }

    /// <summary>
    /// Disabling may stop the sequence with the icon half faded; this makes it visible again.
    /// </summary>
    protected override void OnEnabled() => Rest();
    protected override void OnDisabled() => CleanupSequence();

    async Task Finish(Action complete)
    {
        await World.Tasks.Delay(MillisecondsToComplete, this);
        complete();
    }

    async Task CompleteAnim()
    {
        await World.Tasks.Delay(MillisecondsToRest, this);
        Rest();
        CleanupSequence();
    }

    void Rest()
    {
        if (_iconClone is null) return;
        _iconClone.Transform.LocalPosition = Vector3.Zero;
        _iconClone.Color = _instrumentIcon.Color = Color.White;
    }

    /// <summary>
    /// Distance and height follow the scale: at 0.5 the copy goes 60 to the side and 50 up.
    /// </summary>
    static Tween JumpLocally(Transform clone) => clone.JumpTo(clone.Position + s_hop * clone.Scale, HopHeight * clone.Scale.Y, 1);
}
