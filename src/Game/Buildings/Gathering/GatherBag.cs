namespace Fenholt.Buildings;

/// <summary>A part with a lot of contents, which fall out one by one while it is worked on.</summary>
public class GatherBag : GatherRes
{
    const float DropInterval = 0.1f;

    /// <summary>The number of resources in each drop.</summary>
    public int numOfResources = 10;
    public int _timesToDrop = 1;
    public float progressDivider = 2;

    /// <summary>The first of them disappears with each drop but the last.</summary>
    public List<SceneObject> _visualObjects = [];

    Queue<Template?> _toDrop = [];
    int _drops;
    bool _dropStarted;

    internal override bool IsPouring => _dropStarted;

    float NextDrop => Full * (_drops + 1) / Math.Max(_timesToDrop, 1);

    public override void AddProgress(float value)
    {
        if (progress < NextDrop) progress += value / progressDivider;
        else if (!_dropStarted) DropResource();
    }

    public override void DropResource()
    {
        _dropStarted = true;
        _toDrop = new(Contents);
        StartRoutine(DropRes());
    }

    /// <summary>The contents of the next drop.</summary>
    protected virtual IEnumerable<Template?> Contents => Enumerable.Repeat(dropResource, numOfResources);

    IEnumerator<Wait> DropRes()
    {
        while (_toDrop.TryDequeue(out var content))
        {
            gather.DropResource(content, Position);
            yield return Wait.Seconds(DropInterval);
        }
        Finish();
    }

    internal override void Finish()
    {
        if (!_dropStarted) return;
        while (_toDrop.TryDequeue(out var content)) gather.DropResource(content, Position);
        _dropStarted = false;
        gather.Lessen(this);
    }

    internal override bool Lessen()
    {
        progress = MathF.Max(progress, NextDrop);
        if (++_drops >= _timesToDrop) return true;
        if (_visualObjects is [var gone, ..])
        {
            gone.SetActive(false);
            _visualObjects.RemoveAt(0);
        }
        return false;
    }
}
