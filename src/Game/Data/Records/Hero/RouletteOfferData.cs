namespace Fenholt.Data;

/// <summary>The current offer of a roulette. It is saved, so that restarting the program does not bring a new one.</summary>
public sealed class RouletteOfferData : UpdatableData
{
    [DataObjectField] public List<string>? dealt; // place by place from the left; empty: bought
    [DataObjectField] public bool free_roll_used;
}
