namespace Fenholt.Units;

/// <summary>Goes to the building that changes the unit's trade.</summary>
public sealed class ClassChangeState : LastWayState
{
    protected override void Arrive()
    {
        if (closeSpot.Get<IRecruitChangeable>(out var classChange)) classChange.RecruitChange(recruit);
    }
}
