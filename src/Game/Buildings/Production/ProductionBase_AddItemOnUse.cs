namespace Fenholt.Buildings;

/// <summary>Lets the hero take finished goods out of a workplace: his use key puts all of them into his bag.</summary>
public sealed class ProductionBase_AddItemOnUse : Component
{
    public required ProductionBase workplace;
    public required Item item;
    public required LightWeightSpotRange playerSpot;

    /// <summary>Shows the key while there is something to take.</summary>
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

    // The use key has other work at a place where nothing is ready.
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
