/*
 * Pairs an armor type, null until it is set, with its value.
 */
namespace Fenholt.Data;

public sealed class ArmorData : UpdatableData
{
    [CloudKey] public string? type;
    [CloudKey] public int value;
}
