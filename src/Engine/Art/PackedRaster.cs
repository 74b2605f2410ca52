using System.IO.Compression;

namespace Fenholt.Engine;

/// <summary>Pixels in a tenth of their room, for a picture that nobody has seen yet.</summary>
sealed record PackedRaster(int Width, int Height, byte[] Bytes)
{
    public static PackedRaster From(Raster raster)
    {
        var target = new MemoryStream();
        using (var deflate = new DeflateStream(target, CompressionLevel.Fastest)) deflate.Write(raster.Levels[0]);
        return new PackedRaster(raster.Width, raster.Height, target.ToArray());
    }

    public Raster Unpack()
    {
        var pixels = new byte[Width * Height * 4];
        using (var inflate = new DeflateStream(new MemoryStream(Bytes), CompressionMode.Decompress)) inflate.ReadExactly(pixels);
        return Raster.From(Width, Height, pixels);
    }
}
