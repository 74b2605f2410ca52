namespace Fenholt.Units;

/// <summary>Controls the animator of a worker.</summary>
public class WorkerAnimationController : MeleeAnimationController
{
    const int Swings = 2, Rests = 3;

    static readonly string[] s_hats = ["Straw", "Cap", "Kerchief"];

    /// <summary>Its look "Hat" can be a straw hat, an iron cap or a kerchief.</summary>
    public required Rig workerVariant;

    public void Building(bool value) => anim.SetBool("Build", value);
    public void Gather(bool value) => anim.SetBool("PickUp", value);
    public void GatherTree(bool value) => anim.SetBool("GatherTree", value);
    public void Farm(bool value) => anim.SetBool("Farm", value);
    public void ClearTrash(bool value) => anim.SetBool("ClearTrash", value);
    public void ChangeHatFarming() => anim.SetTrigger("ChangeHat_Farming");
    public void ChangeHatDefault() => anim.SetTrigger("ChangeHat_Default");

    /// <summary>Plays one of two strokes, chosen at random.</summary>
    public void ShovelSwing() => anim.SetTrigger(World.Random.Range(0, Swings) == 0 ? "ShovelSwing" : "ShovelSwing2");

    public void UnswingShovel()
    {
        anim.ResetTrigger("ShovelSwing");
        anim.ResetTrigger("ShovelSwing2");
    }

    public void Rest() => anim.SetTrigger($"Rest{World.Random.Range(1, Rests + 1)}");

    public void UnRest()
    {
        for (var i = 1; i <= Rests; i++) anim.ResetTrigger($"Rest{i}");
    }

    /// <summary>Shows the hat for this kind of work.</summary>
    public void SetWorkerModel(int variant)
    {
        if (variant < s_hats.Length) workerVariant.SetLook("Hat", s_hats[variant]);
    }
}

/// <summary>Changes the worker's hat at the start or the end of a state.</summary>
public sealed class ChangeWorkerModel(int modelNumber, bool onEnter = false, bool onExit = false) : AnimatorBehaviour
{
    public override void OnEnter(Animator animator, AnimatorStateInfo state)
    {
        if (onEnter) animator.Get<WorkerAnimationController>()?.SetWorkerModel(modelNumber);
    }

    public override void OnExit(Animator animator, AnimatorStateInfo state)
    {
        if (onExit) animator.Get<WorkerAnimationController>()?.SetWorkerModel(modelNumber);
    }
}
