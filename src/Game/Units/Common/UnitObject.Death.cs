/*
 * Handles a unit's death, from the last blow to the events that report it. Die runs once and
 * splits: a unit on a building falls and reports its death when the fall ends, while any other
 * reports at once and loses a random part. DieInvoke does the reporting for both, and the Explode
 * methods only change the figure, play effects and raise their own event.
 */
namespace Fenholt.Units;

partial class UnitObject
{
    const string BODY_CATEGORY = "Body";
    const string HAND_CATEGORY = "Hand";
    const string BLOWN_BODY_LABEL = "Body_1";
    const string BLOWN_HAND_LABEL = "Hand_1";

    public readonly SceneEvent onHeadBlow = [];
    public readonly SceneEvent onBodyBlow = [];
    public readonly SceneEvent onHandBlow = [];

    /// <summary>The figure. Its looks "Body" and "Hand" show which parts an explosion has taken.</summary>
    public Rig? body;
    public List<SceneObject> onHeadBlowSpritesParent = [];
    public List<SceneObject> onArmBlowSpritesParent = [];
    public List<SceneObject> onBodyBlowSpritesParent = [];
    public List<ParticleSystem> onHeadBlowFX = [];
    public List<ParticleSystem> onSideBlowFX = [];
    public List<ParticleSystem> onBodyBlowFX = [];

    bool _hasDied;

    public override void Die()
    {
        // A unit falls from its post only once, even if the building collapses too.
        if (_hasDied) return;
        _hasDied = true;
        // Death can come with health left: 30 becomes 0, while -5 stays -5.
        Health = MathF.Min(Health, 0);
        if (OnBase) FallFromBase();
        else
        {
            DieInvoke();
            ChooseRandomDeath();
        }
        // Does not wait for the end of a fall, so a unit still falling is no longer saved.
        stateData?.EraseStateData();
    }

    public virtual void ChooseRandomDeath()
    {
        switch (World.Random.Range(0, 3))
        {
            case 0: ExplodeHead(); break;
            case 1: ExplodeBody(); break;
            default: ExplodeHandandSide(); break;
        }
    }

    public virtual void ExplodeHead()
    {
        // The head blast also changes the look of the body, whereas ExplodeBody changes no look.
        body?.SetLook(BODY_CATEGORY, BLOWN_BODY_LABEL);
        Burst(onHeadBlowFX, onHeadBlowSpritesParent);
        onHeadBlow.Invoke();
    }

    public virtual void ExplodeBody()
    {
        Burst(onBodyBlowFX, onBodyBlowSpritesParent);
        onBodyBlow.Invoke();
    }

    public virtual void ExplodeHandandSide()
    {
        body?.SetLook(HAND_CATEGORY, BLOWN_HAND_LABEL);
        Burst(onSideBlowFX, onArmBlowSpritesParent);
        onHandBlow.Invoke();
    }

    void FallFromBase()
    {
        if (fall is null)
        {
            DieInvoke();
            return;
        }
        // Added before the fall starts, so that even a fall that ends at once is reported.
        fall.OnFallEnd.AddListener(DieInvoke);
        fall.FallDown();
    }

    void DieInvoke()
    {
        // Group and work zone are released before the events, so listeners meet a unit without
        // ties.
        BelongTo(null);
        ClearWorkZone();
        // A villager who waits to be hired has no record yet.
        if (stateData is not null) gameManager.Pigs.CountFallen(Position);
        onDie?.Invoke(this);
        OnDie.Invoke();
    }

    static void Burst(List<ParticleSystem> effects, List<SceneObject> shown)
    {
        foreach (var effect in effects) effect.Play();
        foreach (var part in shown) part.SetActive(true);
    }
}
