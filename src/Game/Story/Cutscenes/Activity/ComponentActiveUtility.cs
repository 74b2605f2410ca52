namespace Fenholt.Story;

public static class ComponentActiveUtility
{
    /// <summary>If the component is a provider, this switches the object that it provides.</summary>
    public static bool TrySetComponentEnabled(Component? component, bool enabled)
    {
        if (!component.Alive()) return false;
        if (component is TransformProvider provider) TrySetComponentEnabled(provider.GetTransform(), enabled);
        else component.Enabled = enabled;
        return true;
    }

    public static bool TrySetComponentEnabled(Transform? transform, bool enabled)
    {
        if (!transform.Alive()) return false;
        transform.Object.SetActive(enabled);
        return true;
    }
}
