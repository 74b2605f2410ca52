namespace Fenholt.Buildings;

/// <summary>Steps aside for its next level.</summary>
public interface IBaseLevelUppable
{
    void LevelUp();
}
