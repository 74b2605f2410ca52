namespace Fenholt.Places;

/// <summary>The way out of a room. The land outside has no ends.</summary>
public sealed class Exit : Room
{
    public override float MinX => float.NegativeInfinity;
    public override float MaxX => float.PositiveInfinity;
    public override bool Holds(Player hero) => !hero.InDungeon;
}
