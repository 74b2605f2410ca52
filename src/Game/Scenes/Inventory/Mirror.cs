/*
 * Reacts to each refresh of the equipment while enabled, and unsubscribes when disabled.
 */
namespace Fenholt.Scenes;

/// <summary>Plays a sound and a short movement of the hero when his equipment changes.</summary>
public sealed class Mirror : Component
{
    public required EquipmentManager equipment;
    public required HeroVisualsSwitcher heroes;

    SoundsPlayer _soundsPlayer = null!;

    [Inject]
    void Construct(SoundsPlayer soundsPlayer) => _soundsPlayer = soundsPlayer;

    protected override void OnEnabled() => equipment.OnRefresh += Answer;
    protected override void OnDisabled() => equipment.OnRefresh -= Answer;

    void Answer()
    {
        _soundsPlayer.PlayOneTime(Sounds.Dressed);
        // Without a current figure only the sound plays.
        if (heroes.spriteChanger?.Transform is not { } hero) return;
        // Ends a running punch first, so quick changes do not add up and distort the scale.
        hero.CompleteTweens();
        hero.PunchScale(new Vector3(0.08f, 0.08f, 0), 0.4f, vibrato: 4).Unscaled();
    }
}
