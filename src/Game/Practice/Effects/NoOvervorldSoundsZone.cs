namespace Fenholt.Practice;

/// <summary>Silences the sounds of the day while the player is inside, for example in a cave.</summary>
public sealed class NoOvervorldSoundsZone : Component
{
    LightWeightSpotRange _spot = null!;
    GameManager _gameManager = null!;

    [Inject]
    public void Construct(GameManager gameManager) => _gameManager = gameManager;

    protected override void OnCreated() => _spot = Require<LightWeightSpotRange>();

    protected override void OnEnabled()
    {
        _spot.OnEnter += Silence;
        _spot.OnExit += Restore;
    }

    protected override void OnDisabled()
    {
        _spot.OnEnter -= Silence;
        _spot.OnExit -= Restore;
    }

    void Silence() => _gameManager.SetOvervorldDaySoundsVolume(AudioMixer.Silence);
    void Restore() => _gameManager.SetOvervorldDaySoundsVolume(0);
}
