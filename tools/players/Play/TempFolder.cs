namespace Fenholt.Players;

/// <summary>A temporary folder that is deleted on disposal.</summary>
public sealed class TempFolder : IDisposable
{
    const int MostTries = 50;

    public string Path { get; } = Directory.CreateTempSubdirectory("fenholt-").FullName;

    public string this[string name] => System.IO.Path.Combine(Path, name);

    public void Write(string name, string text)
    {
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(this[name])!);
        File.WriteAllText(this[name], text);
    }

    public static void Copy(string from, string to)
    {
        foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = System.IO.Path.Combine(to, System.IO.Path.GetRelativePath(from, file));
            Directory.CreateDirectory(System.IO.Path.GetDirectoryName(copy)!);
            File.Copy(file, copy, overwrite: true);
        }
    }

    public void Dispose()
    {
        for (var tries = 1; Directory.Exists(Path); tries++)
            try { Directory.Delete(Path, recursive: true); }
            // A game that has just been closed may still be writing to its cloud folder.
            catch (IOException) when (tries < MostTries) { Thread.Sleep(20); }
    }
}
