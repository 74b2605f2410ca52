/*
 * Compares squared distances, so places less than 0.00001 apart count as the same.
 */
namespace Fenholt.Effects;

static class Places
{
    public static bool IsSameAs(this Vector3 place, Vector3 other) => Vector3.DistanceSquared(place, other) < 1e-10f;
}
