/*
 * Wraps a currency record so that listeners hear of changes to its type or amount, but only when
 * Set reports a real change.
 */
namespace Fenholt.Data;

public sealed class GameCurrencyDataAccessor(GameCurrencyData data, string userID, FirestoreDataPosition dataPos)
    : DataAccessorDatabaseSync<GameCurrencyData>(data, userID, dataPos)
{
    public event Action<string, int>? onChange; // currency, difference
    public event Action<int>? onValueChange; // new amount

    public string type
    {
        get => _data.type ?? "";
        set
        {
            if (Set(ref _data.type, value)) onChange?.Invoke(value, _data.value);
        }
    }

    public int value
    {
        get => _data.value;
        set
        {
            // Read before Set overwrites the field: going from 100 to 70 raises onChange with -30
            // and onValueChange with 70.
            var old = _data.value;
            if (!Set(ref _data.value, value)) return;
            onChange?.Invoke(type, value - old);
            onValueChange?.Invoke(value);
        }
    }
}
