namespace Fenholt.Engine;

/// <summary>A thing that can be put into a scene again and again, written as a builder function.</summary>
public sealed class Template(string name, Func<SceneObject> build)
{
    public string Name { get; } = name;

    /// <summary>
    /// For what comes and goes all the time: <see cref="SceneObject.Dismiss()"/> keeps it for the next one, which finds it as
    /// its last life has left it.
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
