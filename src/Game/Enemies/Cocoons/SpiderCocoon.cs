/*
 * Builds the spiders in advance and keeps them inactive until the burst. BeginTearing only
 * triggers the clip; SpawnSpiders sets IsTorn, which CocoonIdleState waits for, and wakes them.
 */
namespace Fenholt.Enemies;

/// <summary>Releases up to five young spiders when a character comes near.</summary>
public sealed class SpiderCocoon : Component
{
    const int MostSpiders = 5;

    public required Animator _healthyCocoonAnimator;
    public required Template _miniSpiderPrefab;
    public required AudioManager _audioMag;
    public required AudioPool _burstAudio;
    public required ParticleSystem _burstVFX;
    public Transform[] _spawnPoints = [];

    readonly List<SceneObject> _spiders = new(MostSpiders);
    [Inject(Optional = true)] DayMemory? _memory = null;

    public bool IsTorn { get; private set; }

    protected override void OnCreated()
    {
        foreach (var place in _spawnPoints.Take(MostSpiders))
        {
            var spider = _miniSpiderPrefab.Build();
            spider.Transform.LocalPosition = place.Position;
            // Set before the spider joins the scene, so that it does not show up ahead of the
            // burst.
            spider.Active = false;
            _spiders.Add(Object.Scene!.Add(spider));
        }
    }

    /// <summary>
    /// The key is the rounded position, such as "Cocoon 12 3" for 12.4 and 3.1. Without a memory,
    /// IsTorn stays as it is.
    /// </summary>
    protected override void OnFirstRun() =>
        IsTorn |= _memory?.Recall($"Cocoon {Position.X:0} {Position.Y:0}", () => [IsTorn ? 1 : 0]) is [> 0];

    public void BeginTearing() => _healthyCocoonAnimator.SetTrigger("Tear");

    public void SpawnSpiders()
    {
        IsTorn = true;
        _audioMag.PlayAudio(_burstAudio);
        _burstVFX.Play();
        foreach (var spider in _spiders) spider.SetActive(true);
    }
}
