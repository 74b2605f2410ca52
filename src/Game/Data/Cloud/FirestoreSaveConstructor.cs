namespace Fenholt.Data;

/// <summary>
/// Builds nested maps that contain single records at their paths in the cloud document. Merging them into the document
/// changes only these records.
/// </summary>
public sealed class FirestoreSaveConstructor
{
    readonly FieldMap _origin;
    FieldMap? _pointer;

    public FirestoreSaveConstructor() => _origin = [];

    public FirestoreSaveConstructor(FirestoreDataPosition dataPosition) => _origin = getHierarchyForPos(dataPosition, out _pointer);

    /// <param name="pointer">The innermost map, to which the record has to be added.</param>
    public static FieldMap getHierarchyForPos(FirestoreDataPosition pos, out FieldMap pointer)
    {
        var root = pointer = [];
        foreach (var key in pos.hierarchyMove.SkipLast(1)) pointer = Open(pointer, key);
        return root;
    }

    /// <summary>The nested maps with one record in them.</summary>
    public static FieldMap getSaveFileForRecord(FirestoreDataPosition pos, UpdatableData record, bool goDeeper)
    {
        var root = getHierarchyForPos(pos, out var pointer);
        pointer.Add(pos.key!, DataObjectsConvertor.CreateFirestoreDataFromObject(record, goDeeper, FieldVisibility.WriteToFirestoreData, false));
        return root;
    }

    public static FieldMap getFirestoreSaveFileForDictionary<T>(IReadOnlyDictionary<string, T> dict) where T : DataAccessor, IFirestoreSavable
    {
        var file = new FirestoreSaveConstructor();
        file.AddChanged(dict.Values);
        return file.ConstructSaveFile();
    }

    public void AddChanged<T>(IEnumerable<T> accessors) where T : DataAccessor, IFirestoreSavable
    {
        foreach (var accessor in accessors)
        {
            if (!accessor.dataWasUpdated) continue;
            ForceMoveAtPosition(accessor.dataPosition);
            AddParsedData(accessor.getFirestoreSaveFile(), accessor.dataPosition.key!);
        }
    }

    /// <summary>Moves to a map that must exist already.</summary>
    /// <param name="outsideStop">The number of keys at the end of the path to ignore.</param>
    public void MovePointerAtPos(FirestoreDataPosition pos, int outsideStop)
    {
        _pointer = _origin;
        foreach (var key in pos.hierarchyMove.SkipLast(outsideStop))
        {
            if (_pointer.GetValueOrDefault(key) is FieldMap inner) _pointer = inner;
            else Log.Error($"FirestoreSaveStructure MoveAtPos object at key \"{key}\" not found. Operation can't complete");
        }
    }

    /// <summary>Moves to the map that contains the record, and creates missing maps on the way.</summary>
    public void ForceMoveAtPosition(FirestoreDataPosition pos)
    {
        _pointer = _origin;
        foreach (var key in pos.hierarchyMove.SkipLast(1)) _pointer = _pointer.GetValueOrDefault(key) as FieldMap ?? Open(_pointer, key);
    }

    public void AddParsedData(FieldMap dataParsed, string key) => _pointer!.Add(key, dataParsed);

    public FieldMap ConstructSaveFile() => _origin;

    static FieldMap Open(FieldMap map, string key)
    {
        var inner = new FieldMap();
        map.Add(key, inner);
        return inner;
    }
}
