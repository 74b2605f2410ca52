namespace Fenholt.Enemies;

/// <summary>Every while that she lives adds to her brood.</summary>
public sealed class SpiderMotherObject : Enemy
{
    const float BroodWidth = 0.6f;

    public int _miniSpidersAmount;
    public Template _miniSpiderPrefab = null!;
    public Transform _spawnPoint = null!;
    public ParticleSystem _birthVFX = null!;
    public AudioManager _audioMag = null!;
    public AudioPool _burstAudio = null!;

    public void GiveBirth()
    {
        _birthVFX.Play();
        _audioMag.PlayAudio(_burstAudio);
        for (var i = 0; i < _miniSpidersAmount; i++)
            Object.Scene!.Create(_miniSpiderPrefab, _spawnPoint.Position + new Vector3(World.Random.Range(-BroodWidth, BroodWidth), 0, 0));
    }
}
