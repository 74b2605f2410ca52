/*
 * Plays the roll of one reel at a time. MoveSlot slides the reel to 0, shows its texts, lets
 * CheckRarity add the effects of a rare result, and ends with a pulse of the button. SelectSkill
 * gives the slot that the player takes its own sound and a larger pulse. Init must come first,
 * because the tweens run on the clock of the wheel.
 */
namespace Fenholt.Meta;

/// <summary>Animates the reels of the talent wheel, highlights rare results, and confirms the chosen slot.</summary>
public sealed class TalentRouleteAnimation
{
    static readonly Vector2 s_landed = new(1.04f), s_chosen = new(1.15f);

    public SoundProvider? skillSelectClip;

    RouleteManager _wheel = null!;

    public event Action? RollStarted;
    public event Action? RollEnded;

    public void Init(RouleteManager wheel) => _wheel = wheel;

    public void MoveSlot(RouleteSlot ui, AbilityData data, RarityConfigData config)
    {
        // Raised once per reel, as RollEnded is, so a listener that waits for several reels has to
        // count.
        RollStarted?.Invoke();
        ui.Layout.World.Tweens.Sequence()
            .Append(ui.Layout.AnchoredYTo(0, ui.Duration))
            .Append(() =>
            {
                ui.ActiveText();
                CheckRarity(ui, data, config);
                RollEnded?.Invoke();
            })
            .Append(RectScale.DOSinglePulsoSharp(ui.SlotButtonRect, 0.15f, Vector2.One, s_landed, null))
            .On(_wheel.Clock());
    }

    public void CheckRarity(RouleteSlot ui, AbilityData data, RarityConfigData config)
    {
        if (config.rarityType == RarityType.Common) return;
        if (data.CreateParticles(ui.SlotButton.Object) is { } particles)
        {
            foreach (var system in particles.Object.GetAllBelow<ParticleSystem>()) system.StartColor = config.particleColor;
            particles.Play();
        }
        // Until GetSkillIcon has stored a winning icon there is none to shake, and the button
        // shakes alone.
        if (ui.SkillIcon is { } icon) Shake(icon, strength: 17, 0.25f, vibrato: 44);
        Shake(ui.SlotButtonRect, strength: 7, 0.12f, vibrato: 20);
    }

    public void SelectSkill(RouleteSlot ui, Action x)
    {
        _wheel.audioSource?.PlayOneShot(skillSelectClip);
        RectScale.DOSinglePulsoSharp(ui.SlotButtonRect, 0.4f, Vector2.One, s_chosen, x).On(_wheel.Clock());
    }

    void Shake(UIRect rect, float strength, float seconds, int vibrato) =>
        rect.Transform.ShakePosition(new Vector3(strength, strength, 0), seconds, vibrato, randomness: 90).On(_wheel.Clock());
}
