namespace Fenholt.Units;

/// <summary>Goes to the temple to be sacrificed.</summary>
public sealed class SacrificeState : LastWayState
{
    protected override void Arrive()
    {
        if (closeSpot.Get<Temple>(out var temple)) temple.SwitchRecruit(recruit);
    }
}
