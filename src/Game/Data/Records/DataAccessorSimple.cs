namespace Fenholt.Data;

/// <summary>Base class of everything that wraps a record. Builds the accessors of child records.</summary>
public abstract class DataAccessorSimple
{
    protected delegate Acc Create<in Data, out Acc>(Data record, string userID, FirestoreDataPosition position);

    /// <param name="key">The key of the dictionary inside <paramref name="parentPos"/>.</param>
    protected static OrderedDictionary<string, Acc> fillDataAccessorsDict<Data, Acc>(
        OrderedDictionary<string, Data>? dataDict, string key, FirestoreDataPosition parentPos, string userID, Create<Data, Acc> create)
        where Data : class
    {
        var accessors = new OrderedDictionary<string, Acc>(dataDict?.Count ?? 0);
        var position = Inside(parentPos, key);
        foreach (var (id, record) in dataDict ?? [])
            if (record is not null)
                accessors.Add(id, create(record, userID, Inside(position, id)));
        return accessors;
    }

    /// <summary>Elements of a list have no position of their own, so they all use that of the list.</summary>
    protected static List<Acc> fillDataAccessorsList<Data, Acc>(
        List<Data>? dataList, string key, FirestoreDataPosition parentPos, string userID, Create<Data, Acc> create)
        where Data : class
    {
        var position = Inside(parentPos, key);
        return [.. from record in dataList ?? [] where record is not null select create(record, userID, position)];
    }

    protected static FirestoreDataPosition Inside(FirestoreDataPosition position, string key, bool isListPos = false) =>
        FirestoreDataPosition.getPositionForInnerData(position, key, isListPos);
}
