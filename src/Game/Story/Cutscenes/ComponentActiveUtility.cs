/*
 * Switches a component, or the whole object of a transform, and returns false without touching it
 * when it is not alive.
 */
namespace Fenholt.Story;

public static class ComponentActiveUtility
{
    public static bool TrySetComponentEnabled(Component? component, bool enabled)
    {
        if (!component.Alive()) return false;
        component.Enabled = enabled;
        return true;
    }

    public static bool TrySetComponentEnabled(Transform? transform, bool enabled)
    {
        if (!transform.Alive()) return false;
        transform.Object.SetActive(enabled);
        return true;
    }
}
