namespace Fenholt.UI;

/// <summary>Pauses the day when the player switches to another program.</summary>
public sealed class PauseWhenAway : Component
{
    Player _player = null!;
    bool _isAway;

    [Inject]
    void Construct(Player player) => _player = player;

    // The player may have left while the level was loading.
    protected override void OnCreated() => _isAway = !World.IsInFront;

    protected override void OnFocusChanged(bool focused) => _isAway = !focused;

    // If another component pauses the game, this waits until it continues.
    protected override void OnFrame()
    {
        if (!_isAway || World.Time.IsPaused) return;
        _isAway = false;
        _player.Object.GetBelow<PlayerInput>()?.Pause();
    }
}
