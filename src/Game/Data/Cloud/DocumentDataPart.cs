/*
 * Keeps a record in memory and as JSON in the device preferences, and uploads it through a
 * delegate from Initialize. Edit is the usual path: it loads the device copy, lets the callback
 * change it, saves it and uploads it if that is possible. Initialize must come before the first
 * save with upload, and a device copy must exist before the first Edit.
 */
using System.Text.Json;

namespace Fenholt.Data;

/// <summary>A part of a cloud document that is also stored on the device.</summary>
public class DocumentDataPart<T>(Preferences device, string dataPartFieldName, Func<T> dataObjectDefaultFactoryMethod) where T : class
{
    /// <summary>
    /// The serializer skips fields by default, which would lose all data that T keeps in public
    /// fields.
    /// </summary>
    static readonly JsonSerializerOptions s_json = new() { IncludeFields = true };

    /// <summary>
    /// Changing this key makes copies already on devices unreachable.
    /// </summary>
    readonly string _dataObjectPrefsKey = dataPartFieldName + "_cash";
    Func<Task>? _uploadToFirestoreMethod;
    Func<bool> _isUploadingAvailable = static () => false;

    public T CashedDataObject { get; set; } = dataObjectDefaultFactoryMethod();

    public virtual bool IsInitialized => _uploadToFirestoreMethod is not null;
    public bool IsDataSavedLocaly => device.Has(_dataObjectPrefsKey);

    public virtual void Initialize(Func<Task> loadToFirestoreMethod, Func<bool> isUploadingAvailable)
    {
        _uploadToFirestoreMethod = loadToFirestoreMethod;
        _isUploadingAvailable = isUploadingAvailable;
    }

    public void LoadCashFromLocalData()
    {
        if (!IsDataSavedLocaly) throw new InvalidOperationException("There is no cached data to return!");
        CashedDataObject = JsonSerializer.Deserialize<T>(device.GetString(_dataObjectPrefsKey), s_json)!;
    }

    public void SaveCashToLocalData() => device.SetString(_dataObjectPrefsKey, JsonSerializer.Serialize(CashedDataObject, s_json));

    /// <summary>
    /// Changes only the memory. Until a save follows, Edit brings the old device copy back.
    /// </summary>
    public virtual void ResetCashToDefault() => CashedDataObject = dataObjectDefaultFactoryMethod();

    public Task Edit(Action<T> editCallback) => Edit(part =>
    {
        editCallback(part);
        return Task.CompletedTask;
    });

    public async Task Edit(Func<T, Task> editCallback)
    {
        // Replaces the object in memory, so changes to it that were not saved are lost here.
        LoadCashFromLocalData();
        await editCallback(CashedDataObject);
        await SaveDataLocalyAndUploadToFirestoreIfAvaliable();
    }

    public virtual async Task SaveDataLocalyAndUploadToFirestoreIfAvaliable()
    {
        if (_uploadToFirestoreMethod is null)
            throw new InvalidOperationException(
                "This DocumentDataPart is not initialized! Before calling method SaveDataLocalyAndUploadToFirestoreIfAvaliable, you should invoke Initialize.");
        // Saving comes before the upload, so a failed upload still leaves the change on the
        // device.
        SaveCashToLocalData();
        if (_isUploadingAvailable()) await _uploadToFirestoreMethod();
    }
}
