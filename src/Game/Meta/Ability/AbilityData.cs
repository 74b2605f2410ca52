namespace Fenholt.Meta;

/// <summary>A talent as its designer made it.</summary>
public sealed class AbilityData
{
    public string? skillID;

    /// <summary>The weight in a draw, from the balance configs.</summary>
    public float oddsRatio;
}
