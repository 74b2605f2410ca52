namespace Fenholt.Data;

/// <summary>Gives access to one record of the user's document and marks it when it changes.</summary>
public abstract class DataAccessor(string userID, FirestoreDataPosition dataPos) : DataAccessorSimple
{
    public static string dataCollectionName => "users";

    public FirestoreDataPosition dataPosition { get; protected set; } = dataPos;

    public abstract bool dataWasUpdated { get; }
    public abstract UpdatableData data { get; }
    public abstract Type dataType { get; }

    protected string _userID { get; set; } = userID;

    /// <summary>Compares numbers and texts by value, records and collections by reference.</summary>
    protected static bool tryChangeUpdatedState<T>(T prevValue, T newValue, UpdatableData data)
    {
        if (EqualityComparer<T>.Default.Equals(prevValue, newValue)) return false;
        data.isUpdated = true;
        return true;
    }
}

public abstract class DataAccessor<TRecord>(TRecord data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor(userID, dataPos) where TRecord : UpdatableData
{
    protected readonly TRecord _data = data;

    public override bool dataWasUpdated => _data.isUpdated;
    public override TRecord data => _data;
    public override Type dataType => typeof(TRecord);

    /// <returns>Whether the value has changed.</returns>
    protected bool Set<T>(ref T field, T value)
    {
        if (!tryChangeUpdatedState(field, value, _data)) return false;
        field = value;
        return true;
    }
}

/// <summary>An accessor that can write its own record to the cloud document.</summary>
public abstract class DataAccessorDatabaseSync<TRecord>(TRecord data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<TRecord>(data, userID, dataPos) where TRecord : UpdatableData
{
    protected virtual bool SendsNestedRecords => false;

    /// <summary>Replaces only this record in the cloud document.</summary>
    public Task sendToDatabase(IDocumentDatabase database) => database.SetAsync(
        dataCollectionName, _userID, FirestoreSaveConstructor.getSaveFileForRecord(dataPosition, _data, SendsNestedRecords), SetOptions.MergeAll);
}
