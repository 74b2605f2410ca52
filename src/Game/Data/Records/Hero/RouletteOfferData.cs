namespace Fenholt.Data;

/// <summary>What a roulette has dealt, until the player has made his choice: whoever ends the program comes back to it.</summary>
public sealed class RouletteOfferData : UpdatableData
{
    [DataObjectField] public List<string>? dealt; // place by place from the left; empty: bought
    [DataObjectField] public bool free_roll_used;
}
