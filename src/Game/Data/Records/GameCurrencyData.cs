/*
 * Stores an amount of one currency as plain mutable fields.
 */
namespace Fenholt.Data;

public sealed class GameCurrencyData : UpdatableData
{
    [DataObjectField] public string? type;
    [DataObjectField] public int value;
}
