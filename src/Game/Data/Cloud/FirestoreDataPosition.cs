namespace Fenholt.Data;

/// <summary>The path of a record in the user document: all keys from the root.</summary>
public struct FirestoreDataPosition(List<string> hierarchyList, bool isListPos)
{
    public List<string> hierarchyMove { get; set; } = hierarchyList;
    public bool isListPosition { get; set; } = isListPos;

    /// <summary>The last key of the path. Null for the root.</summary>
    public readonly string? key => hierarchyMove.Count > 0 ? hierarchyMove[^1] : null;

    public static FirestoreDataPosition getPositionForInnerData(FirestoreDataPosition parentPos, string childPos, bool isListPos) =>
        new([.. parentPos.hierarchyMove, childPos], isListPos);

    public readonly void Add(string step) => hierarchyMove.Add(step);

    public override readonly string ToString() => string.Concat(hierarchyMove.Select(static step => step + '\\'));
}
