/*
 * Picks, at injection, the first labeled transform whose label equals _injectedTransformLabel, so
 * the label has to be set before. Without a match it logs a warning and GetTransform returns null.
 */
namespace Fenholt.Story;

public sealed class LabeledTransformProvider : TransformProvider
{
    public string _injectedTransformLabel = "";

    LabeledTransform? _targetTransform;

    [Inject]
    void Construct(IReadOnlyList<LabeledTransform> labeledTransforms)
    {
        _targetTransform = labeledTransforms.FirstOrDefault(labeled => labeled.Label == _injectedTransformLabel);
        if (_targetTransform is null) Log.Warning($"Injected labeledTransforms doesn't contain Transform labeled as \"{_injectedTransformLabel}\"");
    }

    public override Transform? GetTransform() => _targetTransform?.Transform;
}
