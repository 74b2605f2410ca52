namespace Fenholt.Meta;

/// <summary>Lets the player pick one of several perks.</summary>
public sealed class CardManager : Component
{
    public Action? onPerkPicked { get; set; }
}
