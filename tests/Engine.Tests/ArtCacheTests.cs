/*
 * Draws pictures from small SVG files and checks that a damaged cache file changes nothing in the
 * result, and that a picture too wide for the atlas still keeps its size in the world. Draw uses a
 * new atlas and library each time, so only the files in the folder carry over from one drawing to
 * the next.
 */
namespace Fenholt.Engine.Tests;

public sealed class ArtCacheTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("fenholt-test-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// Each entry turns the bytes of a good cache file into those of a damaged one.
    /// </summary>
    public static TheoryData<string, Func<byte[], byte[]>> Damages => new()
    {
        { "cut off", static kept => kept[..^20] },
        { "empty", static _ => [] },
        { "never written to the disk", static kept => [.. kept[..^40], .. new byte[40]] },
        { "no end of parts", static kept => [0xff, 0xff, 0xff, 0x7f, .. kept[4..]] },
    };

    [Theory]
    [MemberData(nameof(Damages))]
    public void Damaged_cache_files_are_drawn_again(string damage, Func<byte[], byte[]> harm)
    {
        File.WriteAllText(Path.Combine(_folder, "disc.svg"),
            """<svg xmlns="http://www.w3.org/2000/svg" viewBox="-50 -50 100 100"><g id="disc"><circle r="50" fill="#c33"/></g></svg>""");
        var drawn = Draw();
        var kept = Assert.Single(Directory.GetFiles(Cache));
        var whole = File.ReadAllBytes(kept);

        File.WriteAllBytes(kept, harm(whole));
        Assert.True(drawn.SequenceEqual(Draw()), damage);
        // The second drawing must also have repaired the file, byte for byte. The third one then
        // reads it back and has to give the same pixels.
        Assert.Equal(whole, File.ReadAllBytes(kept));
        Assert.Equal(drawn, Draw());
    }

    [Fact]
    public void A_picture_wider_than_a_page_is_drawn_with_fewer_pixels()
    {
        File.WriteAllText(Path.Combine(_folder, "wide.svg"),
            """<svg xmlns="http://www.w3.org/2000/svg" viewBox="-1500 -50 3000 100"><g id="bar"><rect x="-1500" y="-50" width="3000" height="100"/></g></svg>""");
        var sprite = new ArtLibrary(new ArtOptions { Folder = _folder, Scale = 0.5f }, new Atlas()).Sprite("wide");
        Assert.InRange(sprite.Area.Right - sprite.Area.Left, 60000, 65535);
        // 100 units of the drawing are one unit in the world, so 3000 become 30. Fewer pixels must
        // not make the picture smaller.
        Assert.Equal(30, sprite.Bounds.Width, 0.1f);
    }

    string Cache => Path.Combine(_folder, "cache");

    byte[] Draw()
    {
        var atlas = new Atlas();
        Assert.Equal(0, new ArtLibrary(new ArtOptions { Folder = _folder, CacheFolder = Cache }, atlas).Sprite("disc").Page);
        // Empties the queue and keeps the last upload, which is the one for the picture just
        // requested.
        AtlasUpload last = default;
        while (atlas.TryTakeUpload(out var upload)) last = upload;
        return last.Raster.Levels[0];
    }
}
