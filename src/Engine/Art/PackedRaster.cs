using System.IO.Compression;

namespace Fenholt.Engine;

/// <summary>Compressed pixels, about a tenth of the size, of a picture that was not shown yet.</summary>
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
