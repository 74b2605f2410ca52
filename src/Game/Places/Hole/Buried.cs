namespace Fenholt.Places;

static class Buried
{
    /// <summary>Throws an object out of a mound. It is detached first, so that it stays when the mound is destroyed.</summary>
    public static void FlingOut(this Body thing, float power)
    {
        thing.Transform.SetParent(null);
        thing.Object.SetActive(true);
        thing.AddImpulse(new Vector3(power, 0, 0));
        thing.AddTorque(power);
    }
}
