/*
 * Plays the birth effect and sound, then creates the young spiders at the spawn point, each
 * shifted sideways at random by up to 0.6.
 */
namespace Fenholt.Enemies;

/// <summary>Gives birth to more young spiders from time to time.</summary>
public sealed class SpiderMotherObject : Enemy
{
    const float BroodWidth = 0.6f;

    public int _miniSpidersAmount;
    public required Template _miniSpiderPrefab;
    public required Transform _spawnPoint;
    public required ParticleSystem _birthVFX;
    public required AudioManager _audioMag;
    public required AudioPool _burstAudio;

    public void GiveBirth()
    {
        _birthVFX.Play();
        _audioMag.PlayAudio(_burstAudio);
        // An amount of zero creates none, but the effect and the sound still play.
        for (var i = 0; i < _miniSpidersAmount; i++)
            Object.Scene!.Create(_miniSpiderPrefab, _spawnPoint.Position + new Vector3(World.Random.Range(-BroodWidth, BroodWidth), 0, 0));
    }
}
