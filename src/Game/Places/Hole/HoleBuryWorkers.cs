namespace Fenholt.Places;

/// <summary>The same mound where workers can dig it away, in several looks. Nine strokes, and one sees why there was a stake in it.</summary>
public sealed class HoleBuryWorkers : FarmResources
{
    /// <summary>Hidden until the mound is gone, like the stake.</summary>
    public Body _vampireHead = null!;
    public Body _stickItem = null!;

    /// <summary>Its looks, each lower than the one before.</summary>
    public SceneObject[] _buryObjects = [];
    public float _headPower = 3;
    public float _stickPower = 6;
    public int _buryHealth = 9;
    public int _stages = 2;

    int _stage;

    public void DestroyStageHoleBury()
    {
        if (--_buryHealth == 0)
        {
            _vampireHead.FlingOut(_headPower);
            _stickItem.FlingOut(_stickPower);
        }
        if (_buryHealth % (_stages + 1) != 0 || _stage > _stages) return;
        _buryObjects[_stage].SetActive(false);
        if (++_stage < _buryObjects.Length) _buryObjects[_stage].SetActive(true);
    }
}
