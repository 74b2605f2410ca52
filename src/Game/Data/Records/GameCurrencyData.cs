namespace Fenholt.Data;

public sealed class GameCurrencyData : UpdatableData
{
    [CloudKey] public string? type;
    [CloudKey] public int value;
}
