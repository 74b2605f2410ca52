namespace Fenholt.Story;

/// <summary>An object that the place of a cutscene offers to it, with a name.</summary>
public sealed record LabeledTransform(Transform Transform, string Label);

public sealed class LabeledTransformsInstaller : Installer
{
    public LabeledTransform[] labeledTransforms = [];

    public override void InstallBindings()
    {
        foreach (var labeled in labeledTransforms) Bindings.Bind(labeled);
    }
}
