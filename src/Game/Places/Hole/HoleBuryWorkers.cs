namespace Fenholt.Places;

/// <summary>The same mound for workers, who dig it away in nine strokes.</summary>
public sealed class HoleBuryWorkers : FarmResources
{
    /// <summary>Hidden until the mound is dug away, like the stake.</summary>
    public Body _vampireHead = null!;
    public Body _stickItem = null!;

    /// <summary>The stages of the mound, each lower than the previous one.</summary>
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
