namespace Fenholt.Meta;

/// <summary>Gives the hero what it takes to finish a vampire.</summary>
public sealed class CanKillVampires : ItemFunction
{
    VampireKiller? _vampireKiller;

    public override void Function(PlayerChangeHandler handler)
    {
        // The item outlives the hero of one level.
        if (!_vampireKiller.Alive()) _vampireKiller = handler.Object.GetBelow<VampireKiller>();
        _vampireKiller?.SetCanKillVampires(true);
    }

    public override void UndoFunction(PlayerChangeHandler handler) => _vampireKiller?.SetCanKillVampires(false);
}
