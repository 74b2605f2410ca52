/*
 * Runs the change as a routine: the effect plays, the body gives way to the bat, the bat flies off
 * and the vampire goes back to its pool. The bat and the effect leave the vampire's hierarchy
 * before that, so they do not vanish with it. On arrival both are put back under the vampire, or
 * destroyed if it no longer exists.
 */
namespace Fenholt.Enemies;

/// <summary>Changes a beaten vampire into a bat, which flies to the nearest crypt before sunrise.</summary>
public sealed class VampireTransformationToBat : Component
{
    const float FarAway = 60, HighUp = 14;

    static readonly Wait _transformationWait = Wait.Seconds(0.4f);

    public float _flySpeed;
    public float _cryptYOffset;
    public required ParticleSystem _batsVFX;
    public required SceneObject _bat;
    public required AudioManager _batFlyAudioManager;
    public required AudioPool _batFlyPool;
    public SceneObject[] _vampireObjects = [];
    public required Animator _vampireAnim;

    Crypt[] _worldCrypts = [];
    Crypt? _crypt;
    bool _changes;

    protected override void OnCreated() => _worldCrypts = [.. Object.Scene!.FindAll<Crypt>()];

    protected override void OnEnabled()
    {
        // Chosen anew on each enabling, because a reused vampire may stand elsewhere.
        _crypt = _worldCrypts.GetClosestObject(Transform);
        _changes = false;
    }

    public void TransformAndFly()
    {
        // The lay state may ask for this on every run and the day events may ask too, so the flag
        // allows one change until the next enabling.
        if (_changes) return;
        _changes = true;
        StartRoutine(Change());
    }

    IEnumerator<Wait> Change()
    {
        _batsVFX.Play();
        _batFlyAudioManager.PlayAudioIndependatly(_batFlyPool);
        yield return _transformationWait;
        _vampireAnim.Enabled = false;
        foreach (var part in _vampireObjects) part.SetActive(false);
        _bat.SetActive(true);
        TransformUtilities.SetParent(null, [_bat.Transform, _batsVFX.Transform]);
        yield return Wait.NextFrame;
        Fly();
        Require<Vampire>().ReturnToPool();
    }

    void Fly()
    {
        var from = _bat.Transform.Position;
        // Without a living crypt the bat flies outwards and up: from x = -5 it heads for x = -65,
        // 14 higher.
        var to = _crypt.Alive() ? _crypt.Position + new Vector3(0, _cryptYOffset, 0) : from + new Vector3(MathF.CopySign(FarAway, from.X), HighUp, 0);
        _bat.Transform.LocalScale = new Vector3(to.X > from.X ? 1 : -1, 1, 1);
        _bat.Transform.MoveTo(to, Vector3.Distance(from, to) / _flySpeed).Eased(Ease.Linear).OnComplete(Arrive);
    }

    /// <summary>Returns the bat to its vampire, which may be reused.</summary>
    void Arrive()
    {
        _bat.SetActive(false);
        if (!Object.Alive())
        {
            _bat.Destroy();
            _batsVFX.Object.Destroy();
            return;
        }
        TransformUtilities.SetParent(Transform, [_bat.Transform, _batsVFX.Transform]);
        _bat.Transform.LocalPosition = _batsVFX.Transform.LocalPosition = Vector3.Zero;
    }
}
