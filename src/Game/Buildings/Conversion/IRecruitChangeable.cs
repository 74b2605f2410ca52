namespace Fenholt.Buildings;

/// <summary>Makes another unit of a recruit that stands at it.</summary>
public interface IRecruitChangeable
{
    void RecruitChange(UnitObject recruit);
}
