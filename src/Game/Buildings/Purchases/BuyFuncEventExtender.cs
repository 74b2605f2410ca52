namespace Fenholt.Buildings;

/// <summary>Replaces an old structure by a new one as soon as that is paid.</summary>
public sealed class BuyFuncEventExtender : Component
{
    const float UntilHidden = 0.1f;
    const string Reported = "Temple";

    public required SceneObject oldStructure;
    public required SceneObject newStructure;

    /// <summary>Covers the change.</summary>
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
        // Reported first, because this component may be part of the old structure.
        if (newStructure.Name == Reported) AnalyticsEvents.BaseBuilt(Reported);
        newStructure.SetActive(true);
        oldStructure.SetActive(false);
    }
}
