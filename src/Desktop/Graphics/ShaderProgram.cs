/*
 * Builds a GL program from two shader files and sets its uniforms by name. The constructor
 * compiles both files with the same switches, links them and throws with the driver's message if
 * either step fails. After that, call Use before Set, because uniforms go to the program in use.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace Fenholt.Desktop;

/// <summary>A vertex and a fragment shader, compiled from text files.</summary>
sealed class ShaderProgram : IDisposable
{
    readonly GL _gl;
    readonly uint _program;
    /// <summary>
    /// Locations stay the same after linking, so each name is asked for once.
    /// </summary>
    readonly Dictionary<string, int> _places = [];

    /// <param name="switches">Names that the shaders can test with #ifdef.</param>
    public ShaderProgram(GL gl, string folder, string vertex, string fragment, params ReadOnlySpan<string> switches)
    {
        _gl = gl;
        _program = gl.CreateProgram();
        var defines = "";
        foreach (var name in switches) defines += $"#define {name}\n";
        var parts = new[]
        {
            Compile(ShaderType.VertexShader, Path.Combine(folder, vertex + ".vert"), defines),
            Compile(ShaderType.FragmentShader, Path.Combine(folder, fragment + ".frag"), defines),
        };
        foreach (var part in parts) gl.AttachShader(_program, part);
        gl.LinkProgram(_program);
        if (gl.GetProgram(_program, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException($"Shaders {vertex} and {fragment} cannot be linked: {gl.GetProgramInfoLog(_program)}");
        // The linked program keeps its code. Shaders that are still attached are only marked here
        // and go away with the program.
        foreach (var part in parts) gl.DeleteShader(part);
    }

    public void Use() => _gl.UseProgram(_program);

    public void Set(string name, int value) => _gl.Uniform1(Place(name), value);
    public void Set(string name, float value) => _gl.Uniform1(Place(name), value);
    public void Set(string name, Vector2 value) => _gl.Uniform2(Place(name), value);
    public void Set(string name, Vector4 value) => _gl.Uniform4(Place(name), value);

    /// <summary>
    /// Matrix4x4 is stored by rows and OpenGL reads columns, so the shader sees the matrix
    /// transposed. This suits "matrix * vector": the translation in M41 to M43 lands in the fourth
    /// column.
    /// </summary>
    public unsafe void Set(string name, Matrix4x4 value) => _gl.UniformMatrix4(Place(name), 1, false, (float*)&value);

    public void Dispose() => _gl.DeleteProgram(_program);

    int Place(string name)
    {
        if (_places.TryGetValue(name, out var place)) return place;
        // An unknown or unused name gives -1, which is stored too. OpenGL ignores values set at
        // -1, so a misspelt name causes no error.
        return _places[name] = _gl.GetUniformLocation(_program, name);
    }

    uint Compile(ShaderType kind, string path, string defines)
    {
        var shader = _gl.CreateShader(kind);
        // #version must come first, so the files must not have their own. #line makes the driver
        // count from the file's first line, however many switches precede it.
        _gl.ShaderSource(shader, $"#version 330 core\n{defines}#line 1\n{File.ReadAllText(path)}");
        _gl.CompileShader(shader);
        if (_gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
            throw new InvalidOperationException($"{path}: {_gl.GetShaderInfoLog(shader)}");
        return shader;
    }
}
