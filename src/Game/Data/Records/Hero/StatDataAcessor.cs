/*
 * Wraps a StatData record and builds its save file by handing the whole record to
 * DataObjectsConvertor with WriteToFirestoreData visibility.
 */
namespace Fenholt.Data;

public sealed class StatDataAcessor(StatData data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<StatData>(data, userID, dataPos), IFirestoreSavable
{
    public OrderedDictionary<string, object?> getFirestoreSaveFile() =>
        DataObjectsConvertor.CreateFirestoreDataFromObject(_data, true, FieldVisibility.WriteToFirestoreData, false)!;
}
