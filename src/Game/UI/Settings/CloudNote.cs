namespace Fenholt.UI;

/// <summary>Says wherever "the cloud" is spoken of what that is.</summary>
public sealed class CloudNote : Component
{
    ICloudPlatform _cloud = null!;

    [Inject]
    void Construct(ICloudPlatform cloud) => _cloud = cloud;

    protected override void OnFirstRun() => Require<Label>().Phrase = _cloud.Description;
}
