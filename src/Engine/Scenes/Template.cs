namespace Fenholt.Engine;

/// <summary>An object that can be created again and again, written as a builder function.</summary>
public sealed class Template(string name, Func<SceneObject> build)
{
    public string Name { get; } = name;

    /// <summary>
    /// For objects that are created very often: <see cref="SceneObject.Dismiss()"/> keeps them for the next use. They keep the state in which they
    /// were dismissed.
    /// </summary>
    public bool IsReused { get; init; }

    public SceneObject Build()
    {
        var copy = build();
        if (copy.Name.Length == 0) copy.Name = Name;
        copy.Template = this;
        return copy;
    }
}
