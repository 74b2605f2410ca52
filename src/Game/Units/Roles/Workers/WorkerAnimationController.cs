namespace Fenholt.Units;

/// <summary>What a worker asks of its animator.</summary>
public class WorkerAnimationController : MeleeAnimationController
{
    const int Swings = 2, Rests = 3;

    static readonly string[] s_hats = ["Straw", "Cap", "Kerchief"];

    /// <summary>Has the looks "Hat": straw, an iron cap and a kerchief.</summary>
    public required Rig workerVariant;

    public void Building(bool value) => anim.SetBool("Build", value);
    public void Gather(bool value) => anim.SetBool("PickUp", value);
    public void GatherTree(bool value) => anim.SetBool("GatherTree", value);
    public void Farm(bool value) => anim.SetBool("Farm", value);
    public void ClearTrash(bool value) => anim.SetBool("ClearTrash", value);
    public void ChangeHatFarming() => anim.SetTrigger("ChangeHat_Farming");
    public void ChangeHatDefault() => anim.SetTrigger("ChangeHat_Default");

    /// <summary>One stroke; no two in a row need be alike.</summary>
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

    /// <summary>What it has on its head for this work.</summary>
    public void SetWorkerModel(int variant)
    {
        if (variant < s_hats.Length) workerVariant.SetLook("Hat", s_hats[variant]);
    }
}

/// <summary>Dresses the worker for a movement, or after it.</summary>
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
