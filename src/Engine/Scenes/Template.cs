namespace Fenholt.Engine;

/// <summary>A thing that can be put into a scene again and again, written as a builder function.</summary>
public sealed class Template(string name, Func<SceneObject> build)
{
    public string Name { get; } = name;

    public SceneObject Build()
    {
        var copy = build();
        if (copy.Name.Length == 0) copy.Name = Name;
        copy.Template = this;
        return copy;
    }
}
