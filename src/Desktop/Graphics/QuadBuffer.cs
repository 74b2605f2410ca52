/*
 * Streams each frame's vertices to the graphics card and draws runs of them as indexed triangles.
 * Send must come before the frame's Draw calls, which only pick a range of quads. The index
 * pattern does not depend on the frame, so it is rebuilt only when there are too few indices.
 */
using Fenholt.Engine;
using Silk.NET.OpenGL;

namespace Fenholt.Desktop;

/// <summary>The frame's quads on the graphics card.</summary>
sealed unsafe class QuadBuffer : IDisposable
{
    readonly GL _gl;
    readonly uint _array, _vertices, _indices;
    int _indexed;

    public QuadBuffer(GL gl)
    {
        _gl = gl;
        _array = gl.GenVertexArray();
        _vertices = gl.GenBuffer();
        _indices = gl.GenBuffer();
        gl.BindVertexArray(_array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertices);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _indices);
        // Offsets are bytes within a Vertex. Normalized integers reach the shader as 0 to 1.
        Attribute(0, 3, VertexAttribPointerType.Float, 0, normalized: false);
        Attribute(1, 2, VertexAttribPointerType.UnsignedShort, 12);
        Attribute(2, 4, VertexAttribPointerType.UnsignedShort, 16);
        Attribute(3, 4, VertexAttribPointerType.UnsignedByte, 24);
        Attribute(4, 4, VertexAttribPointerType.UnsignedByte, 28);
    }

    public void Send(QuadBatch quads)
    {
        // The index buffer's binding belongs to this array, so Index would fill the wrong buffer
        // without it.
        _gl.BindVertexArray(_array);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertices);
        _gl.BufferData(BufferTargetARB.ArrayBuffer, quads.Vertices, BufferUsageARB.StreamDraw);
        var count = quads.Vertices.Length / 4;
        // At least doubles, so that slow growth rarely rebuilds: from 1000, 1001 quads give 2000.
        if (_indexed < count) Index(Math.Max(count, _indexed * 2));
    }

    public void Draw(QuadRun run)
    {
        _gl.BindVertexArray(_array);
        // A run with First 10 starts at index 60, which is byte 240.
        _gl.DrawElements(PrimitiveType.Triangles, (uint)run.Count * 6, DrawElementsType.UnsignedInt, (void*)(run.First * 6 * sizeof(uint)));
    }

    public void Dispose()
    {
        _gl.DeleteVertexArray(_array);
        _gl.DeleteBuffer(_vertices);
        _gl.DeleteBuffer(_indices);
    }

    void Attribute(uint place, int count, VertexAttribPointerType type, int offset, bool normalized = true)
    {
        _gl.EnableVertexAttribArray(place);
        _gl.VertexAttribPointer(place, count, type, normalized, Vertex.Size, (void*)offset);
    }

    void Index(int quads)
    {
        _indexed = quads;
        var indices = new uint[quads * 6];
        // Two triangles share corners 0 and 2: quad 1 gets 4, 5, 6 and 4, 6, 7.
        for (uint quad = 0, at = 0; quad < quads; quad++)
            foreach (var corner in (ReadOnlySpan<uint>)[0, 1, 2, 0, 2, 3])
                indices[at++] = quad * 4 + corner;
        _gl.BufferData<uint>(BufferTargetARB.ElementArrayBuffer, indices, BufferUsageARB.StaticDraw);
    }
}
