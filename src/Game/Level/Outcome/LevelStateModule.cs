namespace Fenholt.Level;

/// <summary>Which map and set a level belongs to.</summary>
public sealed class LevelStateModule : Component
{
    public string mapId { get; private set; } = "";
    public string setId { get; private set; } = "";

    public void Init(int mapNum, int setNum) =>
        (mapId, setId) = (DataStrings.Levels.genMapIdByNum(mapNum), DataStrings.Levels.genSetIdByNum(setNum));
}
