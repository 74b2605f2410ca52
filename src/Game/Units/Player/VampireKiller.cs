namespace Fenholt.Units;

/// <summary>Whether the hero has what it takes to finish a vampire. He keeps it until the village begins anew.</summary>
public sealed class VampireKiller : Component
{
    StoryProgress? _progress;

    public bool CanKillVampires { get; private set; }

    [Inject(Optional = true)]
    void Construct(UserDataAccessService? data) => _progress = data is null ? null : new(data);

    public void SetCanKillVampires(bool value)
    {
        CanKillVampires = value;
        _progress?.HasStake = value;
    }

    protected override void OnCreated() => CanKillVampires = _progress is { HasStake: true };
}
