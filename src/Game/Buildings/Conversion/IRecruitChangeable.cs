namespace Fenholt.Buildings;

/// <summary>Turns a recruit that stands there into another unit.</summary>
public interface IRecruitChangeable
{
    void RecruitChange(UnitObject recruit);
}
