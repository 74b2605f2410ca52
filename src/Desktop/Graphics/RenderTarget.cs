/*
 * Holds an OpenGL framebuffer whose colour goes into a texture, with a depth buffer if asked. A
 * pass calls Bind and draws, then a later pass calls Read and samples the result from a texture
 * unit. All calls need the GL context that created the objects, and that includes Dispose.
 */
using Silk.NET.OpenGL;

namespace Fenholt.Desktop;

/// <summary>A texture that one pass draws and a later one reads.</summary>
sealed class RenderTarget : IDisposable
{
    readonly GL _gl;
    /// <summary>
    /// _depth stays 0 without a depth buffer, and Dispose goes by that.
    /// </summary>
    readonly uint _texture, _framebuffer, _depth;

    /// <summary>
    /// Leaves the new texture and framebuffer bound, so the caller must bind what it draws to next.
    /// </summary>
    public unsafe RenderTarget(GL gl, int width, int height, bool hasDepth = false)
    {
        (_gl, Width, Height) = (gl, width, height);
        _texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, _texture);
        // The null pointer reserves storage without filling it, so the content is undefined until
        // a pass has drawn or cleared it.
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        // The default filter expects mipmaps. With level 0 alone the texture would be incomplete
        // and could not be sampled.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        _framebuffer = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, _framebuffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, _texture, 0);
        if (!hasDepth) return;
        _depth = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, _depth);
        gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.DepthComponent24, (uint)width, (uint)height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, RenderbufferTarget.Renderbuffer, _depth);
    }

    public int Width { get; }
    public int Height { get; }

    public void Bind()
    {
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _framebuffer);
        // The viewport does not belong to the framebuffer, so it would otherwise keep the size of
        // the previous target.
        _gl.Viewport(0, 0, (uint)Width, (uint)Height);
    }

    public void Read(int unit)
    {
        _gl.ActiveTexture(TextureUnit.Texture0 + unit);
        _gl.BindTexture(TextureTarget.Texture2D, _texture);
    }

    public void Dispose()
    {
        _gl.DeleteFramebuffer(_framebuffer);
        if (_depth != 0) _gl.DeleteRenderbuffer(_depth);
        _gl.DeleteTexture(_texture);
    }
}
