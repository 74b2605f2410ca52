namespace Fenholt.Units;

/// <summary>To the building that makes another unit of it.</summary>
public sealed class ClassChangeState : LastWayState
{
    protected override void Arrive()
    {
        if (closeSpot.Get<IRecruitChangeable>(out var classChange)) classChange.RecruitChange(recruit);
    }
}
