namespace Fenholt.Buildings;

/// <summary>Puts something new in the place of something old, as soon as it has been paid for.</summary>
public sealed class BuyFuncEventExtender : Component
{
    const float UntilHidden = 0.1f;
    const string Reported = "Temple";

    public required SceneObject oldStructure;
    public required SceneObject newStructure;

    /// <summary>Hides the change.</summary>
    public required ParticleSystem boughtVFX;
    public bool active = true;

    BuyFunc _buyFunc = null!;

    protected override void OnCreated() => _buyFunc = Require<BuyFunc>();
    protected override void OnEnabled() => _buyFunc.onBought.AddListener(Buy);
    protected override void OnDisabled() => _buyFunc.onBought.RemoveListener(Buy);

    public void Buy()
    {
        if (active) StartRoutine(Swap());
    }

    IEnumerator<Wait> Swap()
    {
        boughtVFX.Play();
        yield return Wait.Seconds(UntilHidden);
        // This one may stand among the old things.
        if (newStructure.Name == Reported) AnalyticsEvents.BaseBuilt(Reported);
        newStructure.SetActive(true);
        oldStructure.SetActive(false);
    }
}
