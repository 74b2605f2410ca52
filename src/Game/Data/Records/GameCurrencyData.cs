namespace Fenholt.Data;

public class GameCurrencyData : UpdatableData
{
    [CloudKey] public string? type;
    [CloudKey] public int value;
}
