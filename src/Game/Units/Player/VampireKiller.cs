namespace Fenholt.Units;

/// <summary>Whether the hero has a stake to finish off vampires. He keeps it until the village is started anew.</summary>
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
