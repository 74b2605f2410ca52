/*
 * Reads the finished picture back from the window's framebuffer and writes it as a PNG. Take
 * copies the pixels into a bitmap with the top row first, and Save encodes that bitmap into a
 * file. The GL context must be current.
 */
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Fenholt.Desktop;

static class Screenshot
{
    /// <summary>Saves the picture that was drawn last, before it is shown. Compression is fast rather than strong.</summary>
    public static void Save(GL gl, int width, int height, string path)
    {
        using var picture = Take(gl, width, height);
        // Points into the memory of the bitmap, so it must not outlive it.
        using var pixels = picture.PeekPixels();
        try
        {
            using var file = File.Create(path);
            pixels.Encode(file, new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 2));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new StartFailure($"The picture cannot be written ({error.Message}).");
        }
    }

    /// <summary>
    /// The caller owns the bitmap and must dispose it. Framebuffer 0 stays bound for reading.
    /// </summary>
    public static unsafe SKBitmap Take(GL gl, int width, int height)
    {
        var pixels = new byte[width * height * 4];
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, 0);
        fixed (byte* target = pixels)
            gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, target);
        var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        var rows = new Span<byte>((void*)picture.GetPixels(), pixels.Length);
        // OpenGL delivers the bottom row first, but the bitmap begins at the top. With a height of
        // 720, row 0 comes from row 719.
        for (var y = 0; y < height; y++)
            pixels.AsSpan((height - 1 - y) * width * 4, width * 4).CopyTo(rows[(y * width * 4)..]);
        return picture;
    }
}
