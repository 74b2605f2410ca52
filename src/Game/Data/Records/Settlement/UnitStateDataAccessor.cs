namespace Fenholt.Data;

public sealed class UnitStateDataAccessor(
    UnitStateData data, string userID, FirestoreDataPosition dataPos, Action<UnitStateDataAccessor, bool> earaseAction)
    : DataAccessor<UnitStateData>(data, userID, dataPos)
{
    public UnitGroupAttachmentDataAccessor group_attachment { get; set; } = new(data, userID, Inside(dataPos, "group_attachment"));

    public string unit_id { get => _data.unit_id ?? ""; set => Set(ref _data.unit_id, value); }

    /// <summary>Identifies the unit in records that store only numbers. Unlike its index, it does not change when a unit learns a trade.</summary>
    public float Number => unit_id.Aggregate(0, static (sum, letter) => (sum * 31 + letter) % (1 << 24));

    public string unit_type { get => _data.unit_type ?? ""; set => Set(ref _data.unit_type, value); }
    public float x_pos { get => _data.x_pos; set => Set(ref _data.x_pos, value); }
    public float hp { get => _data.hp; set => Set(ref _data.hp, value); }
    public bool isBusy { get => _data.is_busy; set => Set(ref _data.is_busy, value); }
    public OrderedDictionary<string, string> state_arguments => _data.state_arguments ??= [];

    /// <summary>Removes the unit from the map for good.</summary>
    public void EraseStateData() => earaseAction(this, true);
}
