namespace Fenholt.Units;

/// <summary>What a worker asks of its animator.</summary>
public sealed class WorkerAnimationController : MeleeAnimationController
{
    public void Building(bool value) => anim.SetBool("Build", value);
    public void Gather(bool value) => anim.SetBool("PickUp", value);
    public void GatherTree(bool value) => anim.SetBool("GatherTree", value);
    public void Farm(bool value) => anim.SetBool("Farm", value);
    public void ClearTrash(bool value) => anim.SetBool("ClearTrash", value);
}
