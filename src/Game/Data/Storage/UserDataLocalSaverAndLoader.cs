using System.Text.Json;

namespace Fenholt.Data;

/// <summary>
/// Stores the user document as a file on the device. Other players' documents are beside it, with their ids in the name.
/// Unusable files are renamed, never deleted, because they may hold a player's only progress.
/// </summary>
public sealed class UserDataLocalSaverAndLoader
{
    /// <param name="dataFolder">The program's own folder on this device.</param>
    /// <param name="localSavePath">Appended to the folder, so it starts with a slash, as in <c>/UserData.txt</c>.</param>
    public UserDataLocalSaverAndLoader(string dataFolder, string localSavePath)
    {
        fullSavePath = dataFolder + localSavePath;
        Log.Info($"FirestoreUserLocalData is created and connected to path {fullSavePath}");
    }

    public string fullSavePath { get; }
    public UserFullData? userData { get; private set; }

    public void setUserData(UserFullData userData) => this.userData = userData;

    /// <summary>The name that the save will get when it is set aside.</summary>
    public string NameAside => Path.GetFileName(SafeFile.NameBeside(fullSavePath));

    public bool CheckIfSavedFileExists() => File.Exists(fullSavePath);

    /// <summary>In local time. Null before the first save.</summary>
    public DateTime? LastSaveTime => CheckIfSavedFileExists() ? File.GetLastWriteTime(fullSavePath) : null;

    /// <summary>Reads synchronously, so that every start takes the same number of frames. The file is small.</summary>
    /// <exception cref="IOException">The file cannot be opened. It is not changed.</exception>
    public Task<UserFullData?> LoadLocalData()
    {
        userData = null;
        SafeFile.RemoveLeftovers(fullSavePath);
        if (!CheckIfSavedFileExists()) Log.Info("No local saves of UserData. UserData load failed");
        else userData = Parse(SafeFile.ReadWhenFree(fullSavePath));
        return Task.FromResult(userData);
    }

    public void SaveDataLocally() => WriteDocument(fullSavePath, userData!);

    /// <summary>Keeps a document that the player has not chosen, under a name that is not loaded as a save.</summary>
    public void KeepBeside(UserFullData document)
    {
        var path = SafeFile.NameBeside(fullSavePath);
        WriteDocument(path, document);
        Log.Info($"The save that was not chosen is kept as {path}");
    }

    /// <summary>Copies the file before this version of the game overwrites it and drops fields that it does not know.</summary>
    public void KeepCopy()
    {
        var path = SafeFile.NameBeside(fullSavePath);
        try { File.Copy(fullSavePath, path); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // If the folder is read-only, the save will not be overwritten either.
            Log.Error($"The save of a later version of the game was not copied: {error.Message}");
            return;
        }
        Log.Info($"The save of a later version of the game was copied to {path}");
    }

    /// <summary>Renames the loaded save, to make room for another player's. <see cref="TryTakeBack"/> restores it.</summary>
    public void PutAway()
    {
        var path = PathOf(userData!.uid!);
        if (File.Exists(path)) SafeFile.SetAside(path);
        File.Move(fullSavePath, path);
        userData = null;
    }

    /// <returns>False if the player has no save on this device.</returns>
    public bool TryTakeBack(string player)
    {
        if (!HasKept(player)) return false;
        File.Move(PathOf(player), fullSavePath);
        return true;
    }

    public bool HasKept(string player) => File.Exists(PathOf(player));

    /// <summary>Renames the save, so that the next one starts from nothing.</summary>
    /// <returns>The new name, or null if there was no file.</returns>
    public string? DeleteData()
    {
        if (!CheckIfSavedFileExists()) return null;
        userData = null;
        var aside = SafeFile.SetAside(fullSavePath);
        Log.Warning($"The save is no longer used and was set aside as {aside}");
        return Path.GetFileName(aside);
    }

    /// <summary>Renames the saves of all players on this device.</summary>
    public void DeleteSavesOfAllPlayers()
    {
        DeleteData();
        var (folder, name) = (Path.GetDirectoryName(fullSavePath)!, Path.GetFileName(fullSavePath));
        if (!Directory.Exists(folder)) return;
        foreach (var path in Directory.GetFiles(folder, name + ".*"))
            if (Path.GetFileNameWithoutExtension(path) == name && !SafeFile.IsAside(path))
                SafeFile.SetAside(path);
    }

    public void SaveNonParsedData(object nonParsedData) => Write($"{fullSavePath}.nonParsed", nonParsedData);

    /// <summary>Escaped, because an id that was edited by hand must not lead to another folder.</summary>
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
            if (!SaveCheck.HasRequiredParts(document)) throw new JsonException("A part of the progress is missing.");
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

    /// <summary>Writes through a symbolic link, so that a save can be stored elsewhere.</summary>
    static void Write(string path, object content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var file = new FileInfo(path);
        SafeFile.Write(file.LinkTarget is null ? path : file.ResolveLinkTarget(returnFinalTarget: true)!.FullName, RecordJson.Write(content));
    }
}
