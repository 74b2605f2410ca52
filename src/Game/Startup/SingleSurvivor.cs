namespace Fenholt.Startup;

static class SingleSurvivor
{
    /// <summary>The first of its kind lives on in all later scenes; copies that those bring along end at once.</summary>
    public static void OutliveScenesAlone<T>(this T component) where T : Component
    {
        var first = component.World.Scenes.Lasting.Find<T>(includeInactive: true);
        if (first is null || first == component) component.Object.KeepAcrossScenes();
        else component.Object.Destroy();
    }
}
