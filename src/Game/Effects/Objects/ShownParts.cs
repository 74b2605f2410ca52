namespace Fenholt.Effects;

/// <summary>Shows certain parts of the figure above it while it is active.</summary>
public sealed class ShownParts : Component
{
    public required string[] parts;

    protected override void OnEnabled() => Show(true);
    protected override void OnDisabled() => Show(false);

    void Show(bool shows)
    {
        var figure = Object.GetAbove<Rig>()!;
        foreach (var part in parts) figure[part].Visible = shows;
    }
}
