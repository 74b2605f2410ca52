namespace Fenholt.Buildings;

/// <summary>Lets the hero take all finished products of a workplace with the use key.</summary>
public sealed class ProductionBase_AddItemOnUse : Component
{
    public required ProductionBase workplace;
    public required Item item;
    public required LightWeightSpotRange playerSpot;

    /// <summary>Shows the key while there are products to take.</summary>
    public required SceneObject hint;
    public readonly SceneEvent<int> onTaken = [];

    UserProgressAccessor.Inventory _inventory = null!;
    bool _hears;

    [Inject]
    void Construct(UserDataAccessService data) => _inventory = data.progress.inventory;

    protected override void OnEnabled()
    {
        playerSpot.OnEnter += Listen;
        playerSpot.OnExit += Listen;
        workplace.onStockChange += Listen;
        Listen();
    }

    protected override void OnDisabled()
    {
        playerSpot.OnEnter -= Listen;
        playerSpot.OnExit -= Listen;
        workplace.onStockChange -= Listen;
        Hear(false);
    }

    // While nothing is ready, the use key stays free for other objects.
    void Listen() => Hear(playerSpot.Get<Player>(out _) && workplace.Progress.UnitsReady > 0);

    void Hear(bool on)
    {
        if (on == _hears) return;
        _hears = on;
        hint.SetActive(on);
        if (on) UseKey.Offer(this, Take);
        else UseKey.Withdraw(Take);
    }

    void Take()
    {
        var count = 0;
        while (workplace.TryTake()) count++;
        if (count == 0) return;
        this.PutIntoBag(_inventory, item, count);
        onTaken.InvokeEach(count);
    }
}
