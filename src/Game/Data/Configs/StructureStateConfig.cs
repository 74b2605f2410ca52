namespace Fenholt.Data;

public class StructureStateConfig : UpdatableData
{
    [CloudKey] public string? type;
    [CloudKey] public int level;
    [CloudKey] public int hp;
}
