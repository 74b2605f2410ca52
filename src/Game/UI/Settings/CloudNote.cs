namespace Fenholt.UI;

/// <summary>Explains what "the cloud" is, wherever the interface mentions it.</summary>
public sealed class CloudNote : Component
{
    ICloudPlatform _cloud = null!;

    [Inject]
    void Construct(ICloudPlatform cloud) => _cloud = cloud;

    protected override void OnFirstRun() => Require<Label>().Phrase = _cloud.Description;
}
