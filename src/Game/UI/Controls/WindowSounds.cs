/*
 * Listens to the input events while enabled and passes the matching sound to the injected player.
 * Without a player, it stays silent.
 */
namespace Fenholt.UI;

/// <summary>Plays sounds when bag or menu are opened and closed, by key or by button.</summary>
public sealed class WindowSounds : Component
{
    public required SoundProvider bag;
    public required SoundProvider menu;

    SoundsPlayer? _soundsPlayer;

    [Inject(Optional = true)]
    void Construct(SoundsPlayer? soundsPlayer) => _soundsPlayer = soundsPlayer;

    protected override void OnEnabled()
    {
        // Opening and closing share one handler, so both make the same sound.
        InputEvents.OnInventoryOpen += PlayBag;
        InputEvents.OnInventoryClose += PlayBag;
        InputEvents.OnMenuOpen += PlayMenu;
        InputEvents.OnMenuClose += PlayMenu;
    }

    protected override void OnDisabled()
    {
        // Each subscription needs its counterpart here, or enabling the component again would play
        // the sound twice.
        InputEvents.OnInventoryOpen -= PlayBag;
        InputEvents.OnInventoryClose -= PlayBag;
        InputEvents.OnMenuOpen -= PlayMenu;
        InputEvents.OnMenuClose -= PlayMenu;
    }

    void PlayBag() => _soundsPlayer?.PlayOneTime(bag);
    void PlayMenu() => _soundsPlayer?.PlayOneTime(menu);
}
