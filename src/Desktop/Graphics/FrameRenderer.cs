using System.Numerics;
using Fenholt.Engine;
using Silk.NET.OpenGL;

namespace Fenholt.Desktop;

/// <summary>Draws a <see cref="Frame"/>: light map, world and bloom, then the finished world with the interface over it.</summary>
sealed class FrameRenderer : IDisposable
{
    const int LightMapDivisor = 8;

    /// <summary>The value of white in the light map, so that eight bits can hold more than 1. The shaders use the same number.</summary>
    const float BrightestLight = 1.5f;
    const int BloomDivisor = 4;
    const int WideBloomDivisor = 16;

    /// <summary>With more quads than this, the driver starts to draw before all are prepared.</summary>
    const int ManyQuads = 2000;

    readonly GL _gl;
    readonly AtlasTexture _atlas;
    readonly QuadBuffer _quads;
    readonly LightBuffer _lights;
    readonly ShaderProgram _solid, _solidLit, _plain, _lit, _masked, _light, _air, _bright, _blur, _spread, _join, _finish;
    readonly uint _noVertices;
    readonly Dictionary<string, RenderTarget> _targets = [];

    public FrameRenderer(GL gl, Atlas atlas, string shaderFolder)
    {
        _gl = gl;
        _atlas = new AtlasTexture(gl, atlas);
        _quads = new QuadBuffer(gl);
        _lights = new LightBuffer(gl);
        _solid = new ShaderProgram(gl, shaderFolder, "picture", "picture", "SOLID");
        _solidLit = new ShaderProgram(gl, shaderFolder, "picture", "picture", "SOLID", "LIT");
        _plain = new ShaderProgram(gl, shaderFolder, "picture", "picture");
        _lit = new ShaderProgram(gl, shaderFolder, "picture", "picture", "LIT");
        _masked = new ShaderProgram(gl, shaderFolder, "picture", "picture", "LIT", "MASKED");
        _light = new ShaderProgram(gl, shaderFolder, "light", "light");
        _air = new ShaderProgram(gl, shaderFolder, "light", "light", "AIR");
        _bright = new ShaderProgram(gl, shaderFolder, "screen", "bright");
        _blur = new ShaderProgram(gl, shaderFolder, "screen", "blur");
        _spread = new ShaderProgram(gl, shaderFolder, "screen", "blur", "BOTH_WAYS");
        _join = new ShaderProgram(gl, shaderFolder, "screen", "blur", "JOINING");
        _finish = new ShaderProgram(gl, shaderFolder, "screen", "finish");
        _noVertices = gl.GenVertexArray();
    }

    /// <summary>The resolution of the world as a fraction of the screen's.</summary>
    public float Sharpness { get; set; } = 1;

    public int DrawCalls { get; private set; }

    static float WorldScale(int quality) => quality switch { 0 => 0.5f, 1 => 0.75f, _ => 1 };

    public void Draw(Frame frame)
    {
        DrawCalls = 0;
        _atlas.Update();
        _quads.Send(frame.Quads);
        var scale = WorldScale(frame.Quality) * Sharpness;
        var (width, height) = ((int)(frame.Width * scale), (int)(frame.Height * scale));
        var blooms = frame.Quality > 0 && frame.Post.Bloom > 0;

        var light = Target("light", width / LightMapDivisor, height / LightMapDivisor);
        DrawLights(frame, light);

        var world = Target("world", width, height, hasDepth: true);
        world.Bind();
        Clear(frame.Background, 0, ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
        DrawWorld(frame, light, new Vector2(width, height));

        var bloom = blooms ? DrawBloom(frame, world) : null;
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        _gl.Viewport(0, 0, (uint)frame.Width, (uint)frame.Height);
        Finish(frame, world, bloom);
        // The alpha output is the amount of bloom, which is not needed here. Some desktops would use it to make the window transparent.
        _gl.ColorMask(true, true, true, false);
        DrawRuns(frame, frame.WorldRuns, frame.Quads.Runs.Count, light, new Vector2(frame.Width, frame.Height));
        _gl.ColorMask(true, true, true, true);
    }

    public void Dispose()
    {
        foreach (var target in _targets.Values) target.Dispose();
        foreach (var program in (ReadOnlySpan<ShaderProgram>)[_solid, _solidLit, _plain, _lit, _masked, _light, _air, _bright, _blur, _spread, _join, _finish])
            program.Dispose();
        _gl.DeleteVertexArray(_noVertices);
        _quads.Dispose();
        _lights.Dispose();
        _atlas.Dispose();
    }

    void DrawLights(Frame frame, RenderTarget target)
    {
        target.Bind();
        Clear(frame.Ambient * (1 / BrightestLight), 1);
        if (frame.Lights.Count == 0) return;
        _lights.Send(frame.Lights);
        _light.Use();
        _gl.Enable(EnableCap.Blend);
        _gl.BlendFunc(BlendingFactor.SrcAlpha, BlendingFactor.OneMinusSrcAlpha);
        _lights.Draw();
        DrawCalls++;
    }

    /// <summary>Depth is the drawing order, so that pixels behind opaque pieces are skipped.</summary>
    void DrawWorld(Frame frame, RenderTarget light, Vector2 size)
    {
        _gl.Enable(EnableCap.DepthTest);
        _gl.DepthFunc(DepthFunction.Lequal);
        _gl.Disable(EnableCap.Blend);
        foreach (var run in frame.Quads.SolidRuns) Draw(run, run.IsLit ? _solidLit : _solid, light, size);
        // If the processor draws, other cores can start now while this one prepares the rest.
        if (frame.Quads.Count > ManyQuads) _gl.Flush();
        _gl.DepthMask(false);
        DrawRuns(frame, 0, frame.WorldRuns, light, size);
        _gl.DepthMask(true);
        _gl.Disable(EnableCap.DepthTest);
    }

    void DrawRuns(Frame frame, int from, int to, RenderTarget light, Vector2 size)
    {
        if (from == to) return;
        _gl.Enable(EnableCap.Blend);
        // The shader has two outputs: the colour with the amount of bloom in alpha, and the opacity for both.
        _gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrc1Alpha);
        for (var i = from; i < to; i++)
        {
            var run = frame.Quads.Runs[i];
            Draw(run, run.Mask is not null ? _masked : run.IsLit ? _lit : _plain, light, size);
        }
    }

    void Draw(QuadRun run, ShaderProgram program, RenderTarget light, Vector2 size)
    {
        light.Read(1);
        program.Use();
        program.Set("pictures", 0);
        program.Set("light", 1);
        program.Set("pixel", Vector2.One / size);
        if (run.Mask is { } mask) SetMask(program, mask);
        _quads.Draw(run);
        DrawCalls++;
    }

    static void SetMask(ShaderProgram program, Mask mask)
    {
        var (area, bounds) = (mask.Area, mask.Sprite.Bounds);
        program.Set("maskFromScreen", mask.FromScreen);
        program.Set("maskBounds", new Vector4(bounds.X, bounds.Y, bounds.Width, bounds.Height));
        program.Set("maskArea", new Vector4(area.Left, area.Top, area.Right, area.Bottom) / 65536);
        program.Set("maskPage", (float)mask.Page);
        program.Set("maskInverted", mask.Inverted ? 1f : 0f);
    }

    /// <summary>
    /// Adds a narrow and a wide glow to bright pixels, at a quarter and a sixteenth of the size. There are few passes, because
    /// without a graphics card each change of the render target costs more than its pixels.
    /// </summary>
    RenderTarget DrawBloom(Frame frame, RenderTarget world)
    {
        var (width, height) = (world.Width / BloomDivisor, world.Height / BloomDivisor);
        var (wideWidth, wideHeight) = (world.Width / WideBloomDivisor, world.Height / WideBloomDivisor);
        var bright = Target("bright", width, height);
        var half = Target("half blurred", width, height);
        var wide = Target("wide", wideWidth, wideHeight);

        _gl.Disable(EnableCap.Blend);
        Pass(_bright, world, bright);
        DrawAir(frame);
        Pass(_blur, bright, half, new Vector2(1f / width, 0));
        Pass(_spread, half, wide, new Vector2(1f / wideWidth, 1f / wideHeight));
        _join.Use();
        _join.Set("wide", 1);
        wide.Read(1);
        Pass(_join, half, bright, new Vector2(0, 1f / height));
        return bright;
    }

    /// <summary>Adds the glow of the air around lamps.</summary>
    void DrawAir(Frame frame)
    {
        if (frame.Lights.Count == 0) return;
        _air.Use();
        _gl.Enable(EnableCap.Blend);
        _gl.BlendFunc(BlendingFactor.SrcAlpha, BlendingFactor.One);
        _lights.Draw();
        _gl.Disable(EnableCap.Blend);
        DrawCalls++;
    }

    void Finish(Frame frame, RenderTarget world, RenderTarget? bloom)
    {
        _gl.Disable(EnableCap.Blend);
        _finish.Use();
        var post = frame.Post;
        _finish.Set("bloom", 1);
        _finish.Set("bloomPower", bloom is null ? 0f : post.Bloom);
        _finish.Set("vignette", post.Vignette);
        _finish.Set("contrast", post.Contrast);
        _finish.Set("saturation", post.Saturation);
        _finish.Set("tint", Vector(post.Tint));
        (bloom ?? world).Read(1);
        Draw(_finish, world);
    }

    void Pass(ShaderProgram program, RenderTarget from, RenderTarget to, Vector2? step = null)
    {
        to.Bind();
        program.Use();
        if (step is { } distance) program.Set("step", distance);
        Draw(program, from);
    }

    void Draw(ShaderProgram program, RenderTarget from)
    {
        program.Set("source", 2);
        from.Read(2);
        _gl.BindVertexArray(_noVertices);
        _gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        DrawCalls++;
    }

    void Clear(Color color, float alpha, ClearBufferMask buffers = ClearBufferMask.ColorBufferBit)
    {
        _gl.ClearColor(color.R, color.G, color.B, alpha);
        _gl.Clear(buffers);
    }

    RenderTarget Target(string name, int width, int height, bool hasDepth = false)
    {
        (width, height) = (Math.Max(width, 1), Math.Max(height, 1));
        if (_targets.TryGetValue(name, out var target) && target.Width == width && target.Height == height) return target;
        target?.Dispose();
        // Creating a texture binds it. This unit is used by no pass, so that no needed texture is replaced.
        _gl.ActiveTexture(TextureUnit.Texture7);
        return _targets[name] = new RenderTarget(_gl, width, height, hasDepth);
    }

    static Vector4 Vector(Color color) => new(color.R, color.G, color.B, color.A);
}
