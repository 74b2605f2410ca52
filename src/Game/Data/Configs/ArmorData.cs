namespace Fenholt.Data;

public class ArmorData : UpdatableData
{
    [CloudKey] public string? type;
    [CloudKey] public int value;
}
