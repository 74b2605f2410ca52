using Fenholt.Engine;
using Silk.NET.OpenGL;

namespace Fenholt.Desktop;

/// <summary>The atlas on the graphics card. Each page is a layer of one texture, so that a single binding serves every picture.</summary>
sealed class AtlasTexture(GL gl, Atlas atlas) : IDisposable
{
    /// <summary>Growing the texture takes longer than a frame may, so the pages that the menu needs are allocated at the start.</summary>
    const int PagesOfMenu = 3;

    uint _texture;
    int _layers;

    /// <summary>Uploads what was added since the last frame.</summary>
    public void Update()
    {
        gl.ActiveTexture(TextureUnit.Texture0);
        if (_layers == 0) Grow(Math.Max(atlas.PageCount, PagesOfMenu));
        gl.BindTexture(TextureTarget.Texture2DArray, _texture);
        // Other threads may add pictures and pages during this loop. Those are uploaded in the next frame.
        for (var left = atlas.UploadCount; left > 0 && atlas.TryTakeUpload(out var upload); left--)
        {
            if (upload.Page >= _layers) Grow(atlas.PageCount);
            Send(upload);
        }
    }

    public void Dispose() => gl.DeleteTexture(_texture);

    void Send(in AtlasUpload upload)
    {
        var raster = upload.Raster;
        for (var level = 0; level < Raster.LevelCount; level++)
            gl.TexSubImage3D<byte>(
                TextureTarget.Texture2DArray, level, upload.X >> level, upload.Y >> level, upload.Page,
                (uint)raster.Width >> level, (uint)raster.Height >> level, 1,
                PixelFormat.Rgba, PixelType.UnsignedByte, raster.Levels[level]);
    }

    unsafe void Grow(int layers)
    {
        var (old, kept) = (_texture, _layers);
        (_texture, _layers) = (gl.GenTexture(), layers);
        gl.BindTexture(TextureTarget.Texture2DArray, _texture);
        // Set the number of levels before the pages. Otherwise some drivers allocate memory for all possible levels first, and then again.
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureMaxLevel, Raster.LevelCount - 1);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureMinFilter, (int)GLEnum.LinearMipmapNearest);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        for (var level = 0; level < Raster.LevelCount; level++)
            gl.TexImage3D(TextureTarget.Texture2DArray, level, InternalFormat.Rgba8,
                (uint)atlas.PageSize >> level, (uint)atlas.PageSize >> level, (uint)layers, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        if (kept == 0) return;
        Copy(old, kept);
        gl.DeleteTexture(old);
    }

    void Copy(uint old, int layers)
    {
        var framebuffer = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, framebuffer);
        for (var level = 0; level < Raster.LevelCount; level++)
        {
            var size = (uint)atlas.PageSize >> level;
            for (var layer = 0; layer < layers; layer++)
            {
                gl.FramebufferTextureLayer(FramebufferTarget.ReadFramebuffer, FramebufferAttachment.ColorAttachment0, old, level, layer);
                gl.CopyTexSubImage3D(TextureTarget.Texture2DArray, level, 0, 0, layer, 0, 0, size, size);
            }
        }
        gl.DeleteFramebuffer(framebuffer);
    }
}
