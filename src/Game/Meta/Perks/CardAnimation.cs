/*
 * Turns a perk card from its cover to its face with tweens that run on the clock of the dealer
 * above it. Init must come first, because it finds the cover image that the other methods recolour
 * or replace. After that a card is opened either by StartAnim, which turns it and raises the three
 * events on the way, or by DumperDeactive, which uncovers it at once. Both end with a transparent
 * cover and a clickable button.
 */
namespace Fenholt.Meta;

/// <summary>Shows a card face down, and turns it over.</summary>
public sealed class CardAnimation
{
    const float QuarterSeconds = 0.23f, SettleDelay = 0.30666667f, LineSeconds = 0.4f, LineEnd = 350;

    static readonly Vector3 s_lifted = new(1.25f, 1.25f, 1), s_lying = new(1.1f, 1.1f, 1);
    static readonly Quaternion s_onEdge = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI / 2);

    /// <summary>The cover of the card. When it is transparent, a click on it picks the perk.</summary>
    public required Button PickButton { get; init; }

    /// <summary>A light reflection that moves over the open card.</summary>
    public required UIRect whiteLine { get; init; }

    /// <summary>Everything that turns.</summary>
    public required UIRect skillCard { get; init; }
    public SoundProvider? flipClip { get; init; }
    public SoundProvider? particlesClip { get; init; }

    AudioSource? _soundsPlayer;
    Image _damperImage = null!;

    public event Action? AnimStarted;
    public event Action? HalfRotationCompleted;
    public event Action? AnimEnded;

    public bool IsCovered => _damperImage.Color.A > 0;

    /// <summary>
    /// Looked up at each use, so the card must already hang below an IDealer when Init or StartAnim
    /// runs.
    /// </summary>
    TimeBase Clock => skillCard.Object.GetAbove<IDealer>()!.Clock();

    public void Init(AudioSource? soundsPlayer)
    {
        (_soundsPlayer, _damperImage) = (soundsPlayer, PickButton.Object.Require<Image>());
        skillCard.Transform.LocalScale = s_lifted;
        skillCard.Transform.ScaleTo(s_lying, 0.05f).Eased(Ease.InBack).On(Clock);
        PickButton.Interactable = false;
    }

    /// <summary>
    /// The two quarter turns take 0.46 s and the light line another 0.4 s, so the returned tween
    /// lasts 0.86 s. AnimEnded comes after the second turn, before the line has finished.
    /// </summary>
    public Tween StartAnim()
    {
        var (card, clock) = (skillCard.Transform, Clock);
        // Remembered before the scaling starts, so that the card returns to exactly this size.
        // From a resting 1.1 it grows to 1.1 * 1.25 = 1.375 and shrinks back.
        var rest = card.LocalScale;
        AnimStarted?.Invoke();
        card.ScaleTo(rest * s_lifted, QuarterSeconds).Eased(Ease.Linear).On(clock);
        card.ScaleTo(rest, QuarterSeconds).Eased(Ease.Linear).After(SettleDelay).On(clock);
        _soundsPlayer?.PlayOneShot(flipClip);
        return skillCard.World.Tweens.Sequence()
            .Append(card.RotateTo(s_onEdge, QuarterSeconds).Eased(Ease.InQuint).OnComplete(() =>
            {
                // At 90 degrees the card is seen edge-on, so the cover can vanish without a
                // visible jump.
                Uncover();
                _soundsPlayer?.PlayOneShot(particlesClip);
                HalfRotationCompleted?.Invoke();
            }))
            .Append(card.RotateTo(Quaternion.Identity, QuarterSeconds).Eased(Ease.OutQuint).OnComplete(() =>
            {
                AnimEnded?.Invoke();
                PickButton.Interactable = true;
            }))
            .Append(whiteLine.AnchoredYTo(LineEnd, LineSeconds))
            .On(clock);
    }

    public void SetDamperImage(string sprite) => _damperImage.Picture = sprite;

    /// <summary>Shows the card face up without an animation.</summary>
    public void DumperDeactive()
    {
        Uncover();
        PickButton.Interactable = true;
    }

    void Uncover() => _damperImage.Color = Color.White.WithAlpha(0);
}
