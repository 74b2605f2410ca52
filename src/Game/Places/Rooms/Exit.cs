namespace Fenholt.Places;

/// <summary>The open land, as those see it who come out of a room.</summary>
public sealed class Exit : Room
{
    public override float MinX => float.NegativeInfinity;
    public override float MaxX => float.PositiveInfinity;
    public override bool Holds(Player hero) => !hero.InDungeon;
}
