using System.Text.Json;

namespace Fenholt.Data;

/// <summary>
/// Keeps the user document as one file on the device, and those of its other players beside it under their ids. A file that
/// is of no use is set aside, never deleted: it may hold somebody's only progress.
/// </summary>
public sealed class UserDataLocalSaverAndLoader
{
    /// <param name="dataFolder">The program's own folder on this device.</param>
    /// <param name="localSavePath">Follows the folder as it stands, such as <c>/UserData.txt</c>.</param>
    public UserDataLocalSaverAndLoader(string dataFolder, string localSavePath)
    {
        fullSavePath = dataFolder + localSavePath;
        Log.Info($"FirestoreUserLocalData is created and connected to path {fullSavePath}");
    }

    public string fullSavePath { get; }
    public UserFullData? userData { get; private set; }

    public void setUserData(UserFullData userData) => this.userData = userData;

    /// <summary>How the save will be called once it is no longer used.</summary>
    public string NameAside => Path.GetFileName(SafeFile.NameBeside(fullSavePath));

    public bool CheckIfSavedFileExists() => File.Exists(fullSavePath);

    /// <summary>In this computer's time; none before the first save.</summary>
    public DateTime? LastSaveTime => CheckIfSavedFileExists() ? File.GetLastWriteTime(fullSavePath) : null;

    /// <summary>Small enough to be read at once: a disk that answers some frames later would make each start another one.</summary>
    /// <exception cref="IOException">Somebody holds the file. It is as good as before.</exception>
    public Task<UserFullData?> LoadLocalData()
    {
        userData = null;
        SafeFile.RemoveLeftovers(fullSavePath);
        if (!CheckIfSavedFileExists()) Log.Info("No local saves of UserData. UserData load failed");
        else userData = Parse(SafeFile.ReadWhenFree(fullSavePath));
        return Task.FromResult(userData);
    }

    public void SaveDataLocally() => WriteDocument(fullSavePath, userData!);

    /// <summary>Keeps a document that the player has given up. Under the save's own name it would be a save again.</summary>
    public void KeepBeside(UserFullData document)
    {
        var path = SafeFile.NameBeside(fullSavePath);
        WriteDocument(path, document);
        Log.Info($"The save that was given up is kept as {path}");
    }

    /// <summary>Of the file with all that it holds, before this game writes only what it knows.</summary>
    public void KeepCopy()
    {
        var path = SafeFile.NameBeside(fullSavePath);
        try { File.Copy(fullSavePath, path); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Where nothing can be written, the save stays as it is, too.
            Log.Error($"The save of a later game is not kept: {error.Message}");
            return;
        }
        Log.Info($"The save of a later game is kept as {path}");
    }

    /// <summary>Clears the way for another player; the one whose document was loaded finds it again when he comes back.</summary>
    public void PutAway()
    {
        var path = PathOf(userData!.uid!);
        if (File.Exists(path)) SafeFile.SetAside(path);
        File.Move(fullSavePath, path);
        userData = null;
    }

    /// <returns>False for a player who has no document here.</returns>
    public bool TryTakeBack(string player)
    {
        if (!HasKept(player)) return false;
        File.Move(PathOf(player), fullSavePath);
        return true;
    }

    public bool HasKept(string player) => File.Exists(PathOf(player));

    /// <summary>Clears the way for a new document; the old file stays beside it under another name.</summary>
    /// <returns>That name, or null when there was no file.</returns>
    public string? DeleteData()
    {
        if (!CheckIfSavedFileExists()) return null;
        userData = null;
        var aside = SafeFile.SetAside(fullSavePath);
        Log.Warning($"The save is no longer used and was set aside as {aside}");
        return Path.GetFileName(aside);
    }

    /// <summary>That of every player of this device.</summary>
    public void DeleteEverybodys()
    {
        DeleteData();
        var (folder, name) = (Path.GetDirectoryName(fullSavePath)!, Path.GetFileName(fullSavePath));
        if (!Directory.Exists(folder)) return;
        foreach (var path in Directory.GetFiles(folder, name + ".*"))
            if (Path.GetFileNameWithoutExtension(path) == name && !SafeFile.IsAside(path))
                SafeFile.SetAside(path);
    }

    public void SaveNonParsedData(object nonParsedData) => Write($"{fullSavePath}.nonParsed", nonParsedData);

    /// <summary>An id that somebody has written into the file by hand leads nowhere else.</summary>
    string PathOf(string player) => $"{fullSavePath}.{Uri.EscapeDataString(player)}";

    static UserFullData? Parse(byte[] content)
    {
        try
        {
            var document = RecordJson.Read<UserFullData>(content);
            if (document._dataVersion != document.dataVersionCode)
            {
                Log.Warning(
                    "Local save file data version is older than current data structure version. " +
                    "Current save file will be overwritten to prevent incorrect app work");
                return null;
            }
            if (!SoundDocument.HasWhatEverybodyHas(document)) throw new JsonException("A part of the progress is missing.");
            Log.Info("UserData loaded from local storage successfully");
            return document;
        }
        catch (JsonException error)
        {
            Log.Error($"Failed: UserData load from local storage. Exception: {error.Message}");
            return null;
        }
    }

    static void WriteDocument(string path, UserFullData document)
    {
        document._dataVersion = document.dataVersionCode;
        Write(path, document);
    }

    /// <summary>Who keeps his save elsewhere has a link here, which stays one.</summary>
    static void Write(string path, object content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var file = new FileInfo(path);
        SafeFile.Write(file.LinkTarget is null ? path : file.ResolveLinkTarget(returnFinalTarget: true)!.FullName, RecordJson.Write(content));
    }
}
