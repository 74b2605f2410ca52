/*
 * Packs pictures into zip bundles, opens and closes them on a BundleShelf, and checks what the
 * ArtLibrary then offers. The shelf works on the library's own files, so an open bundle makes its
 * pictures available by name and closing it takes them away. Nothing else is put into the art
 * folder, which means that each picture found comes from a bundle.
 */
using System.IO.Compression;

namespace Fenholt.Engine.Tests;

public sealed class ContentBundleTests : IDisposable
{
    const string Disc = """<svg xmlns="http://www.w3.org/2000/svg" viewBox="-50 -50 100 100"><g id="disc"><circle r="50" fill="#c33"/></g></svg>""";

    readonly string _folder = Directory.CreateTempSubdirectory("fenholt-test-").FullName;
    readonly ArtLibrary _art;
    readonly BundleShelf _shelf;

    public ContentBundleTests()
    {
        _art = new ArtLibrary(new ArtOptions { Folder = Path.Combine(_folder, "art") }, new Atlas());
        _shelf = new BundleShelf(_art.Files);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    string Bundle => Path.Combine(_folder, "test.bundle");

    [Fact]
    public void A_reopened_bundle_reuses_the_places_of_its_pictures_in_the_atlas()
    {
        Pack(("art/map/disc.svg", Disc));
        Assert.Throws<FileNotFoundException>(() => _art.Sprite("map/disc"));
        var bundle = _shelf.Open(Bundle)!;
        Assert.Equal(["map/disc"], _art.Names("map"));
        var sprite = _art.Sprite("map/disc");
        var place = sprite.Area;
        var uploads = _art.Atlas.UploadCount;

        _shelf.Close(bundle);
        Assert.Throws<FileNotFoundException>(() => _art.Sprite("map/disc"));
        _shelf.Open(Bundle);
        // The atlas still holds the pixels after the bundle is closed. The same place and an
        // unchanged number of uploads show that the picture was not drawn again.
        Assert.Equal((place, uploads), (_art.Sprite("map/disc").Area, _art.Atlas.UploadCount));
    }

    [Fact]
    public void A_newer_bundle_replaces_the_picture()
    {
        Pack(("art/disc.svg", Disc));
        var old = _shelf.Open(Bundle)!;
        var width = _art.Sprite("disc").Bounds.Width;
        _shelf.Close(old);
        Pack(("art/disc.svg", Disc.Replace("r=\"50\"", "r=\"20\"")));
        _shelf.Open(Bundle);
        // The radius goes from 50 to 20, so the new width is 40 % of the old. A place reused by
        // name alone would still show the larger disc.
        Assert.InRange(_art.Sprite("disc").Bounds.Width, 0, width / 2);
    }

    /// <summary>
    /// Cutting off 30 bytes removes the end record of the zip file, which takes 22. Byte 60 lies in
    /// the text of the picture, after 30 bytes of header and 12 of name, so only a check of the
    /// contents notices that change.
    /// </summary>
    public static TheoryData<string, Func<byte[], byte[]>> Damages => new()
    {
        { "broken off", static whole => whole[..^30] },
        { "a changed letter", static whole => [.. whole[..60], (byte)(whole[60] ^ 1), .. whole[61..]] },
        { "empty", static _ => [] },
        { "something else", static _ => [.. Enumerable.Repeat((byte)'x', 500)] },
    };

    [Theory]
    [MemberData(nameof(Damages))]
    public void A_damaged_bundle_is_not_opened(string damage, Func<byte[], byte[]> harm)
    {
        Pack(("art/disc.svg", Disc));
        File.WriteAllBytes(Bundle, harm(File.ReadAllBytes(Bundle)));
        Assert.True(_shelf.Open(Bundle) is null, damage);
        Assert.Empty(_art.Names());
    }

    void Pack(params (string Name, string Text)[] files)
    {
        // ZipFile.Open refuses to create a file that exists, and one test packs twice.
        File.Delete(Bundle);
        using var archive = ZipFile.Open(Bundle, ZipArchiveMode.Create);
        foreach (var (name, text) in files)
        {
            // Stored without compression, so that the damage above hits a letter of the text. Each
            // writer is closed before the next entry, as an archive being created allows just one
            // open entry.
            using var writer = new StreamWriter(archive.CreateEntry(name, CompressionLevel.NoCompression).Open());
            writer.Write(text);
        }
    }
}
