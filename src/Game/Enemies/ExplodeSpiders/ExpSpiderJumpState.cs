namespace Fenholt.Enemies;

/// <summary>Prepares to jump, jumps and explodes. Before the jump the spider can still be killed or lose its target.</summary>
public sealed class ExpSpiderJumpState : State
{
    public ExpSpiderWalkState walkState = null!;
    public ExplodeSpider spider = null!;
    public Collider spiderCollider = null!;
    public StateManager spiderStateMachine = null!;

    /// <summary>Seconds in the air.</summary>
    public float jumpTime;

    /// <summary>Height of the jump.</summary>
    public float jumpForce;
    public ExplodeSpiderAnimationController anim = null!;
    public SortingGroup sortingGroup = null!;
    public LightWeightSpotRange targetSpot = null!;
    public AreaDamage explosionDamage = null!;

    /// <summary>These are on separate objects, which are only active during the explosion.</summary>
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

    /// <summary>Called by the clip. From here on the jump cannot be cancelled.</summary>
    public void JumpToBuild()
    {
        anim.JumpReady(true);
        spider.Movement.Enabled = false;
        spiderCollider.Enabled = false;
        spiderStateMachine.Enabled = false;
        spider.Transform.JumpTo(_jumpPos, jumpForce, jumpTime).OnComplete(Explode);
    }

    /// <summary>Undoes the changes of the explosion, so that the spider can be reused.</summary>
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
        // A burning spider may die in the air.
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
