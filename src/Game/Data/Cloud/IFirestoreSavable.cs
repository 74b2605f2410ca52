namespace Fenholt.Data;

/// <summary>Can write the changed parts of its record into the cloud document by themselves.</summary>
public interface IFirestoreSavable
{
    bool dataWasUpdated { get; }

    OrderedDictionary<string, object?> getFirestoreSaveFile();
}
