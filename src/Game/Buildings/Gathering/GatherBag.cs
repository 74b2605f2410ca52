namespace Fenholt.Buildings;

/// <summary>A part with a lot in it, which comes out piece by piece.</summary>
public sealed class GatherBag : GatherRes
{
    const float DropInterval = 0.1f;

    public int numOfResources = 10;
    public float progressDivider = 2;

    bool _dropStarted;

    public override void AddProgress(float value)
    {
        if (progress < Full) progress += value / progressDivider;
        else if (!_dropStarted) DropResource();
    }

    public override void DropResource()
    {
        _dropStarted = true;
        StartRoutine(DropRes());
    }

    IEnumerator<Wait> DropRes()
    {
        for (var i = 0; i < numOfResources; i++)
        {
            gather.DropResource(dropResource, Position);
            yield return Wait.Seconds(DropInterval);
        }
        gather.RemoveResource(this);
    }
}
