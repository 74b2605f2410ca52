/*
 * Helps to try out cutscenes: one component moves its object by the controls, the other starts
 * cutscene 0 when a player enters its trigger.
 */
namespace Fenholt.Developer;

/// <summary>Moves in any direction, through walls and air.</summary>
public sealed class CutsceneTestCharacterMovementController : Component
{
    const float Still = 0.00001f;

    public float _speed;

    PlayerControls _controls = null!;

    [Inject]
    void Construct(PlayerControls controls) => _controls = controls;

    protected override void OnFrame()
    {
        var way = new Vector3(_controls.Move.Horizontal, _controls.Recruit.Vertical, 0);
        // Normalizing a zero vector would give NaN, so tiny input is ignored. Larger input sets
        // only the direction, not the speed.
        if (way.Length() > Still) Position += Vector3.Normalize(way) * _speed * World.Time.Delta;
    }
}

/// <summary>Plays a cutscene once, when the hero comes by.</summary>
public sealed class CutsceneTrigger : Component
{
    public required CutsceneController _cutsceneController;

    bool _isLoaded;

    protected override void OnTriggerEnter(Collider other)
    {
        if (_isLoaded || !other.TryGet<Player>(out _)) return;
        // Set before the start, so entering again cannot start it twice.
        _isLoaded = true;
        _cutsceneController.StartCutscene(0);
    }
}
