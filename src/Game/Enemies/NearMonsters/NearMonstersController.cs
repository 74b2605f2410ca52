/*
 * Checks the hero on each dark frame and starts the wave of his side when he is farther than
 * _distanceFromLastBase from the last base there. Model holds the waves and starts them, and the
 * timer keeps _coolDownTime between two of them.
 */
namespace Fenholt.Enemies;

/// <summary>Sends enemies to a hero who is far from his walls at night, but not during a lesson.</summary>
public sealed class NearMonstersController : Component
{
    public float _distanceFromLastBase;
    public float _coolDownTime;
    public required WaveConfig _leftWave;
    public required WaveConfig _rightWave;
    public required WaveMaster _gameWaveMaster;

    Player _player = null!;
    Timer _coolDownTimer = null!;
    GameManager _gameManager = null!;
    DayNightCycle _dayCycle = null!;

    public NearMonstersModel Model { get; private set; } = null!;

    [Inject]
    void Construct(GameManager gameManager, DayNightCycle dayCycle, Player player) =>
        (_gameManager, _dayCycle, _player) = (gameManager, dayCycle, player);

    protected override void OnCreated()
    {
        _coolDownTimer = new(_coolDownTime);
        Model = new(_gameWaveMaster, _leftWave, _rightWave);
    }

    protected override void OnFrame()
    {
        if (TutorialWaveMaster.isActive || !_dayCycle.IsDark) return;
        // Time counts only in the dark and outside the tutorial, but also underground. With a
        // cooldown of 30, a hero who leaves a dungeon 40 such seconds after the last wave can be
        // met at once.
        _coolDownTimer.Evaluate(World.Time.Delta);
        // No enemies are sent to a hero who is underground.
        if (_coolDownTimer.ElapsedTime < _coolDownTime || _player.InDungeon) return;
        var x = _player.Position.X;
        if (x < 0 && IsFarFrom(_gameManager.LastLeftBase))
        {
            Model.StartLeftWave();
            // Restarted only when a wave is sent, so a cooldown that ran out near the walls stays
            // ready.
            _coolDownTimer.Restart();
        }
        else if (x > 0 && IsFarFrom(_gameManager.LastRightBase))
        {
            Model.StartRightWave();
            _coolDownTimer.Restart();
        }
    }

    bool IsFarFrom(DefenceLine line) => Vector2.Distance(_player.Position.AsVector2(), line.Position.AsVector2()) > _distanceFromLastBase;
}
