/*
 * Zips content files into one bundle per "Bundle" name and writes the lists that go with them.
 * Execute packs first, because both the catalogue and info.packconf need the versions, and the
 * catalogue also needs the sizes of the finished bundles. A version is the write time of its
 * bundle, so the code keeps the zipped bytes repeatable and leaves an unchanged bundle untouched.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.IO.Compression;
using System.Linq;
using System.Security.Cryptography;
using System.Text;
using Microsoft.Build.Framework;
using Microsoft.Build.Utilities;

/// <summary>A build task that packs content files into bundles and lists the versions that the game needs.</summary>
public sealed class PackContent : Task
{
    /// <summary>
    /// Zero point of the version numbers, and also the fixed time of each zip entry. Moving it
    /// changes both the numbers and the bytes of the bundles.
    /// </summary>
    static readonly DateTime s_firstVersion = new DateTime(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>The metadata of each file names its bundle and, for some, the key of the content in the catalogue.</summary>
    [Required] public ITaskItem[] Files { get; set; }
    [Required] public string ContentFolder { get; set; }
    [Required] public string Folder { get; set; }
    [Required] public string GameVersion { get; set; }

    public override bool Execute()
    {
        Directory.CreateDirectory(Folder);
        var bundles = Files.GroupBy(file => file.GetMetadata("Bundle")).ToList();
        var versions = bundles.ToDictionary(bundle => bundle.Key, Pack);
        // Removes bundles of earlier builds that no item names any more.
        foreach (var path in Directory.GetFiles(Folder, "*.bundle"))
            if (!versions.ContainsKey(Path.GetFileNameWithoutExtension(path)))
                File.Delete(path);
        // Only the first file of a bundle is asked for its content key. Bundles with a key go into
        // the catalogue, the others into the required versions of info.packconf, so no bundle is
        // in both.
        var listed = bundles.Where(bundle => bundle.First().GetMetadata("Content") != "").ToList();
        WriteCatalogue($"[\n{string.Join(",\n", listed.Select(bundle => Entry(bundle, versions[bundle.Key])))}\n]\n");
        File.WriteAllText(Path.Combine(Folder, "info.packconf"), $@"{{
  ""game_version"": ""{GameVersion}"",
  ""latest_bundle_pack_version"": ""{versions.Values.Max()}"",
  ""bundles_pack_required_versions"": {{
    {string.Join(",\n    ", versions.Where(bundle => listed.All(other => other.Key != bundle.Key)).Select(bundle => $@"""{bundle.Key}"": {bundle.Value}"))}
  }}
}}
");
        return true;
    }

    /// <summary>
    /// Reads the size from disk, so Pack must have written the bundle before.
    /// </summary>
    string Entry(IGrouping<string, ITaskItem> bundle, int version) => $@"  {{
    ""primaryKey"": ""{bundle.First().GetMetadata("Content")}"",
    ""internalId"": ""cloud://ver {GameVersion} bundles pack/{bundle.Key}.bundle"",
    ""providerId"": ""Fenholt.Startup.CloudStorageBundleProvider"",
    ""size"": {new FileInfo(Path.Combine(Folder, bundle.Key + ".bundle")).Length},
    ""version"": {version},
    ""dependencies"": []
  }}";

    void WriteCatalogue(string catalogue)
    {
        File.WriteAllText(Path.Combine(Folder, "catalogue.json"), catalogue);
        using (var sha = SHA256.Create())
        {
            // Hashes the same UTF-8 bytes that WriteAllText puts in catalogue.json, as it adds no
            // byte order mark. ToString gives pairs such as "AB-01", which become "AB01" below.
            var hash = BitConverter.ToString(sha.ComputeHash(Encoding.UTF8.GetBytes(catalogue)));
            File.WriteAllText(Path.Combine(Folder, "catalogue.hash"), hash.Replace("-", ""));
        }
    }

    /// <returns>The time in seconds at which the content last changed, so that a later version has a higher number.</returns>
    int Pack(IGrouping<string, ITaskItem> bundle)
    {
        var path = Path.Combine(Folder, bundle.Key + ".bundle");
        var packed = Zip(bundle.Select(file => file.GetMetadata("FullPath")));
        // Equal bytes are not written again, since a write would move the file time and so raise
        // the version of unchanged content.
        if (!File.Exists(path) || !File.ReadAllBytes(path).SequenceEqual(packed)) File.WriteAllBytes(path, packed);
        // A bundle last written at midnight UTC on 2 January 2020 has version 86400, one day in
        // seconds.
        return (int)(File.GetLastWriteTimeUtc(path) - s_firstVersion).TotalSeconds;
    }

    /// <summary>
    /// Builds the archive in memory so that Pack can compare it with the file. The ordinal order of
    /// the paths and the fixed entry time make equal input give equal bytes.
    /// </summary>
    byte[] Zip(IEnumerable<string> files)
    {
        var root = Path.GetFullPath(ContentFolder);
        var packed = new MemoryStream();
        using (var archive = new ZipArchive(packed, ZipArchiveMode.Create, leaveOpen: true))
            foreach (var file in files.OrderBy(file => file, StringComparer.Ordinal))
            {
                // Sounds are compressed already.
                var level = Path.GetExtension(file) == ".ogg" ? CompressionLevel.NoCompression : CompressionLevel.Optimal;
                // Files must lie under ContentFolder, whose length is cut from the path. With the
                // folder C:\content\ the file C:\content\a\b.ogg becomes a/b.ogg.
                var entry = archive.CreateEntry(file.Substring(root.Length).Replace('\\', '/'), level);
                // A new entry would otherwise carry the current time, and each build would differ.
                // It must be set before the entry is opened.
                entry.LastWriteTime = s_firstVersion;
                using (var target = entry.Open())
                using (var source = File.OpenRead(file)) source.CopyTo(target);
            }
        // Read only after the archive is disposed, because that writes the directory at the end of
        // the zip.
        return packed.ToArray();
    }
}
