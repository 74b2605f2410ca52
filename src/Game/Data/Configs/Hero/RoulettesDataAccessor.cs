/*
 * Wraps a roulette's two prices. RoulettesDataAccessor builds both price accessors during
 * construction, and edits are made on those. Each price setter goes through Change, which raises
 * onChange once Set has accepted the write.
 */
namespace Fenholt.Data;

public sealed class RoulettesDataAccessor(RoulettesData data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<RoulettesData>(data, userID, dataPos)
{
    /// <summary>
    /// A missing price gets a new default record, which is not put back into RoulettesData.
    /// </summary>
    public RouleteRollDataAccessor rerollPrice { get; } = new(data.rerollPrice ?? new(), userID, Inside(dataPos, "reroll_price"));

    public RouleteRollDataAccessor rollPrice { get; } = new(data.rollPrice ?? new(), userID, Inside(dataPos, "roll_price"));
}

public sealed class RouleteRollDataAccessor(RouleteRollData data, string userID, FirestoreDataPosition dataPos)
    : DataAccessorDatabaseSync<RouleteRollData>(data, userID, dataPos)
{
    public event Action<RouleteRollDataAccessor>? onChange;

    public int resource_count { get => _data.resource_count; set => Change(ref _data.resource_count, value); }
    public string resource_name { get => _data.resource_name ?? ""; set => Change(ref _data.resource_name, value); }
    public int increase_percent { get => _data.increase_percent; set => Change(ref _data.increase_percent, value); }

    void Change<T>(ref T field, T value)
    {
        // Subscribers are told only when Set returns true, and only after it has run. A new setter
        // must use Change, since calling Set directly would skip the event.
        if (Set(ref field, value)) onChange?.Invoke(this);
    }
}
