namespace Fenholt.UI;

/// <summary>Stops the day when the player turns to another program. A telephone call must not cost a village.</summary>
public sealed class PauseWhenAway : Component
{
    Player _player = null!;
    bool _isAway;

    [Inject]
    void Construct(Player player) => _player = player;

    // He may have left while the level was loading.
    protected override void OnCreated() => _isAway = !World.IsInFront;

    protected override void OnFocusChanged(bool focused) => _isAway = !focused;

    // Whatever holds the time already goes on doing so.
    protected override void OnFrame()
    {
        if (!_isAway || World.Time.IsPaused) return;
        _isAway = false;
        _player.Object.GetBelow<PlayerInput>()?.Pause();
    }
}
