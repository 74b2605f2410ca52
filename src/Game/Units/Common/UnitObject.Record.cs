namespace Fenholt.Units;

partial class UnitObject : IHears<SaveStateEvent>
{
    const string StateManagerHeader = "stateManager";

    /// <summary>Restores a saved unit, or writes the first record of one that the scene defines.</summary>
    public virtual void InitState(UnitStateDataAccessor stateData, UnitDataAccessor? unitDataConfig, GameEventBus gameEventBus, bool fillDataWithCurrentState)
    {
        this.stateData = stateData;
        gameEventBus.Register(this);
        List<string>? arguments = null;
        if (fillDataWithCurrentState) SaveState();
        else arguments = Restore(stateData, unitDataConfig!);
        stateManager.Init(arguments, stateData.group_attachment, ChangeStateArgs);
        stateManager.Run();
    }

    public virtual void SaveState()
    {
        if (stateData is null)
        {
            Log.Error("StateData in UnitObject is null. stateData position will not save");
            return;
        }
        stateData.x_pos = InDungeon ? Room.WayUpFrom(this) : Position.X;
        stateData.hp = OwnHealth;
    }

    /// <summary>Health without what the hero lends and the bonfires add, because both are given again on the next day.</summary>
    float OwnHealth
    {
        get
        {
            var own = Health > _lentHealth ? Health - _lentHealth : Health;
            return _healthUpg is null || _bonfiresCounted == 0 ? own : own * (1 - _bonfiresCounted * _healthUpg.HealthUpgradeValue / MaxHealth);
        }
    }

    public void OnEvent(SaveStateEvent message) => SaveState();

    /// <summary>Saves the arguments with which a state continues after loading. Null removes them.</summary>
    public void ChangeStateArgs(string key, IReadOnlyList<string>? args, bool isBusy)
    {
        if (stateData is null) return;
        stateData.isBusy = isBusy;
        if (args is null && stateData.state_arguments.ContainsKey(key)) stateData.state_arguments.Remove(key);
        else stateData.state_arguments[key] = UnitStateArgs.convertArrToOneStr(args);
    }

    List<string>? Restore(UnitStateDataAccessor record, UnitDataAccessor config)
    {
        Position = new Vector3(record.x_pos, Movement.YOffset, 0);
        Transform.LocalScale = Transform.LocalScale with { X = record.x_pos > 0 ? 1 : -1 };
        InitHealth(record.hp > 0 ? MathF.Min(record.hp, config.max_hp) : config.max_hp, config.max_hp);
        var saved = record.state_arguments.GetValueOrDefault(StateManagerHeader);
        return string.IsNullOrEmpty(saved) ? null : UnitStateArgs.parseArgsToArr(saved);
    }
}
