namespace Fenholt.Data;

/// <summary>Can upload the changed parts of its record without the rest of the document.</summary>
public interface IFirestoreSavable
{
    bool dataWasUpdated { get; }

    OrderedDictionary<string, object?> getFirestoreSaveFile();
}
