/*
 * Sets the vampire's animator triggers through hashes that are computed once for the class, and
 * switches between its models. An attack picks one of two clips at random.
 */
namespace Fenholt.Enemies;

public class VampireAnimationController : EnemyMeleeAnimationController, IAnimateModelChangeable
{
    static readonly int s_dieOfMonk = Animator.HashOf("DieOfMonk");
    static readonly int s_dieOfPlayer = Animator.HashOf("DieOfPlayer");
    static readonly int s_getUp = Animator.HashOf("GetUp");
    static readonly int s_attack = Animator.HashOf("Attack");
    static readonly int s_attack2 = Animator.HashOf("Attack2");

    public int attackClips;

    /// <summary>Only one of them is active at a time.</summary>
    public SceneObject[] _animationModels = [];

    public override void Attack()
    {
        // Only the indices 0 and 1 have a trigger; any other starts no clip.
        var clip = World.Random.Range(0, attackClips);
        if (clip == 0) Animator.SetTrigger(s_attack);
        else if (clip == 1) Animator.SetTrigger(s_attack2);
    }

    public void GetUp() => Animator.SetTrigger(s_getUp);
    public void DieOfMonk() => Animator.SetTrigger(s_dieOfMonk);
    public void DieOfPlayer() => Animator.SetTrigger(s_dieOfPlayer);

    public virtual void ChangeModel(int num)
    {
        // An index outside the array, such as -1, hides all models.
        for (var i = 0; i < _animationModels.Length; i++) _animationModels[i].SetActive(i == num);
    }
}
