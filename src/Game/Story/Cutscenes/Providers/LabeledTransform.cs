namespace Fenholt.Story;

/// <summary>What the place of a scripted scene offers it, by a name.</summary>
public sealed record LabeledTransform(Transform Transform, string Label);

public sealed class LabeledTransformsInstaller : Installer
{
    public LabeledTransform[] labeledTransforms = [];

    public override void InstallBindings()
    {
        foreach (var labeled in labeledTransforms) Bindings.Bind(labeled);
    }
}
