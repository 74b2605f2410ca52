namespace Fenholt.Places;

static class Buried
{
    /// <summary>It outlives the mound below which it lay.</summary>
    public static void FlingOut(this Body thing, float power)
    {
        thing.Transform.SetParent(null);
        thing.Object.SetActive(true);
        thing.AddImpulse(new Vector3(power, 0, 0));
        thing.AddTorque(power);
    }
}
