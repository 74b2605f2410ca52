namespace Fenholt.Enemies;

/// <summary>Gathers itself, leaps and bursts. Until it leaps it can still be killed, or lose its prey.</summary>
public sealed class ExpSpiderJumpState : State
{
    public ExpSpiderWalkState walkState = null!;
    public ExplodeSpider spider = null!;
    public Collider spiderCollider = null!;
    public StateManager spiderStateMachine = null!;

    /// <summary>Seconds in the air.</summary>
    public float jumpTime;

    /// <summary>How high it rises.</summary>
    public float jumpForce;
    public ExplodeSpiderAnimationController anim = null!;
    public SortingGroup sortingGroup = null!;
    public LightWeightSpotRange targetSpot = null!;
    public AreaDamage explosionDamage = null!;

    /// <summary>On an object of their own, which wakes with the blast.</summary>
    public ParticleSystem explosionParticles = null!;
    public ShakeImpacter explosionShake = null!;
    public AudioSource explodeSource = null!;

    Vector3 _jumpPos;
    CoroutineTimer? _timer;

    public override void RunOnStart()
    {
        _timer ??= new CoroutineTimer(this, spider.attackSpeed);
        if (targetSpot.GetCollidedObject() is { } target) _jumpPos = target.Transform.Position with { Y = GameManager.groundLevel };
        _timer.Restart();
        spider.Movement.FullStop();
    }

    public override State? RunCurrentState()
    {
        if (targetSpot.CollidedWithObstacle)
        {
            _timer!.Start();
            if (_timer.TimeOver) anim.JumpPrepare(true);
            return this;
        }
        anim.Walk(true);
        anim.JumpPrepare(false);
        _timer!.Stop();
        return walkState;
    }

    /// <summary>No way back from here.</summary>
    public void JumpToBuild()
    {
        anim.JumpReady(true);
        spider.Movement.Enabled = false;
        spiderCollider.Enabled = false;
        spiderStateMachine.Enabled = false;
        spider.Transform.JumpTo(_jumpPos, jumpForce, jumpTime).OnComplete(Explode);
    }

    /// <summary>Puts together what the blast has taken apart.</summary>
    public void ResetState()
    {
        explosionShake.Object.SetActive(false);
        explosionParticles.Object.SetActive(false);
        explosionDamage.Enabled = false;
        sortingGroup.Enabled = true;
        anim.Object.SetActive(true);
    }

    void Explode()
    {
        // Whoever sets it on fire may still kill it in the air.
        if (spider.Health <= 0) return;
        spider.SetHealth(-1);
        sortingGroup.Enabled = false;
        explosionShake.Object.SetActive(true);
        explosionDamage.Object.SetActive(true);
        explosionDamage.Enabled = true;
        explosionDamage.ActivateArea();
        explodeSource.Pitch = World.Random.Range(0.8f, 1.2f);
        StartRoutine(BurnOut());
        anim.Object.SetActive(false);
    }

    IEnumerator<Wait> BurnOut()
    {
        explosionParticles.Object.SetActive(true);
        explosionParticles.Play();
        yield return Wait.Until(() => !explosionParticles.IsPlaying);
        spider.Die();
    }
}
