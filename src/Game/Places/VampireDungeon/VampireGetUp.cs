/*
 * VampireSpawner holds one of these strategies: the coffin one activates the object that the reset
 * has hidden, the ground one calls the vampire's own GetUp.
 */
namespace Fenholt.Places;

/// <summary>How the vampires of a crypt get up.</summary>
public interface IVampireGetUpStrategy
{
    void GetUp(Vampire vampire);
}

public sealed class VampireGetUpFromCoffin : IVampireGetUpStrategy
{
    public void GetUp(Vampire vampire) => vampire.Object.SetActive(true);
}

public sealed class VampireGetUpFromGround : IVampireGetUpStrategy
{
    public void GetUp(Vampire vampire)
    {
        Log.Info("RESET VAMPIRES FROM GROUND");
        vampire.GetUp();
    }
}
