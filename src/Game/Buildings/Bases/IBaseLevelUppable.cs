namespace Fenholt.Buildings;

/// <summary>Makes room for the structure's next level.</summary>
public interface IBaseLevelUppable
{
    void LevelUp();
}
