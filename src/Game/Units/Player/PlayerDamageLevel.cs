namespace Fenholt.Units;

/// <summary>Shows on one part of the hero how badly he is hurt.</summary>
public sealed class PlayerDamageLevel(Rig resolver, string category, params string[] labels)
{
    /// <param name="fraction">The health that is left, from 0 to 1.</param>
    /// <returns>Whether the look has changed.</returns>
    public bool ApplyLevel(float fraction)
    {
        var label = labels[Math.Clamp((int)(labels.Length - labels.Length * fraction), 0, labels.Length - 1)];
        if (resolver.LookOf(category) == label) return false;
        resolver.SetLook(category, label);
        return true;
    }
}
