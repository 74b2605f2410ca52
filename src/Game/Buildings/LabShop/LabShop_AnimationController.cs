namespace Fenholt.Buildings;

/// <summary>Shows how many units work in the shop.</summary>
public sealed class LabShop_AnimationController : ProdBaseAnimationController
{
    public void EnableFirstWorker() => Set("FirstWorker", true);
    public void EnableSecondWorker() => Set("SecondWorker", true);

    public void DisableAll()
    {
        Set("FirstWorker", false);
        Set("SecondWorker", false);
    }
}
