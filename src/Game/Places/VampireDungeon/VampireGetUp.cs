namespace Fenholt.Places;

/// <summary>How the vampires of a crypt rise.</summary>
public interface IVampireGetUpStrategy
{
    void GetUp(Vampire vampire);
}

public sealed class VampireGetUpFromCoffin : IVampireGetUpStrategy
{
    public void GetUp(Vampire vampire)
    {
        vampire.Object.SetActive(true);
        if (vampire.VampireState == VampireState.Lay) vampire.Require<VampireExposedComponents>().AnimationController.GetUp();
    }
}

public sealed class VampireGetUpFromGround : IVampireGetUpStrategy
{
    public void GetUp(Vampire vampire)
    {
        if (vampire.VampireState != VampireState.Dead) vampire.Require<VampireExposedComponents>().AnimationController.GetUp();
    }
}
