namespace Fenholt.Data;

/// <summary>Where a record sits in the user document: the keys that lead to it from the root.</summary>
public struct FirestoreDataPosition(List<string> hierarchyList, bool isListPos)
{
    public List<string> hierarchyMove { get; set; } = hierarchyList;
    public bool isListPosition { get; set; } = isListPos;

    /// <summary>The record's own key; the root has none.</summary>
    public readonly string? key => hierarchyMove.Count > 0 ? hierarchyMove[^1] : null;

    public static FirestoreDataPosition getPositionForInnerData(FirestoreDataPosition parentPos, string childPos, bool isListPos) =>
        new([.. parentPos.hierarchyMove, childPos], isListPos);

    public readonly void Add(string step) => hierarchyMove.Add(step);

    public override readonly string ToString() => string.Concat(hierarchyMove.Select(static step => step + '\\'));
}
