namespace Fenholt.Buildings;

/// <summary>Puts the new structure in the place of the old one as soon as it is paid.</summary>
public sealed class BuyFuncEventExtender : Component
{
    const string Temple = "Temple";

    static readonly Wait s_untilDustHides = Wait.Seconds(0.1f);

    public SceneObject oldStructure = null!, newStructure = null!;
    public ParticleSystem boughtVFX = null!;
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
        yield return s_untilDustHides;
        // This one stands on the old structure, and goes with it.
        if (newStructure.Name == Temple) AnalyticsEvents.BaseBuilt(Temple);
        newStructure.SetActive(true);
        oldStructure.SetActive(false);
    }
}
