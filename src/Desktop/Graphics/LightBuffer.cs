/*
 * Holds one record per lamp and draws a four-cornered strip for each by instancing. Send replaces
 * the records and their count, which stay valid for repeated Draw calls, so the light map and the
 * air glow share one upload.
 */
using System.Runtime.InteropServices;
using Fenholt.Engine;
using Silk.NET.OpenGL;

namespace Fenholt.Desktop;

/// <summary>The frame's lamps on the graphics card. One call draws all of them.</summary>
sealed unsafe class LightBuffer : IDisposable
{
    readonly GL _gl;
    readonly uint _array, _spots;
    int _count;

    public LightBuffer(GL gl)
    {
        _gl = gl;
        _array = gl.GenVertexArray();
        _spots = gl.GenBuffer();
        gl.BindVertexArray(_array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _spots);
        // Offsets count floats: the attributes read floats 0 to 3, 4 to 7 and 8 to 9 of a
        // LightSpot, so its field order must match.
        Attribute(0, 4, 0);
        Attribute(1, 4, 4);
        Attribute(2, 2, 8);
    }

    public void Send(List<LightSpot> spots)
    {
        _count = spots.Count;
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _spots);
        _gl.BufferData<LightSpot>(BufferTargetARB.ArrayBuffer, CollectionsMarshal.AsSpan(spots), BufferUsageARB.StreamDraw);
    }

    public void Draw()
    {
        _gl.BindVertexArray(_array);
        _gl.DrawArraysInstanced(PrimitiveType.TriangleStrip, 0, 4, (uint)_count);
    }

    public void Dispose()
    {
        _gl.DeleteVertexArray(_array);
        _gl.DeleteBuffer(_spots);
    }

    void Attribute(uint place, int count, int floatsBefore)
    {
        _gl.EnableVertexAttribArray(place);
        _gl.VertexAttribPointer(place, count, VertexAttribPointerType.Float, false, (uint)sizeof(LightSpot), (void*)(floatsBefore * sizeof(float)));
        // Advances once per lamp, so all four corners read the same record.
        _gl.VertexAttribDivisor(place, 1);
    }
}
