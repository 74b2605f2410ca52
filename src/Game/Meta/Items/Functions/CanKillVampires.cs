namespace Fenholt.Meta;

/// <summary>Lets the hero kill vampires.</summary>
public sealed class CanKillVampires : ItemFunction
{
    VampireKiller? _vampireKiller;

    public override void Function(PlayerChangeHandler handler)
    {
        // The item exists longer than the hero of one level.
        if (!_vampireKiller.Alive()) _vampireKiller = handler.Object.GetBelow<VampireKiller>();
        _vampireKiller?.SetCanKillVampires(true);
    }

    public override void UndoFunction(PlayerChangeHandler handler) => _vampireKiller?.SetCanKillVampires(false);
}
