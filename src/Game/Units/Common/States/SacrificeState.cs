namespace Fenholt.Units;

/// <summary>To the temple.</summary>
public sealed class SacrificeState : LastWayState
{
    protected override void Arrive()
    {
        if (closeSpot.Get<Temple>(out var temple)) temple.SwitchRecruit(recruit);
    }
}
