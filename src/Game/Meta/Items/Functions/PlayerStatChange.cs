namespace Fenholt.Meta;

/// <summary>Raises or lowers one of the hero's stats.</summary>
public sealed class PlayerStatChange : ItemFunction
{
    public required PlayerStatStore stat;
    public float value;

    public override void Function(PlayerChangeHandler handler) => stat.ChangeValue(value);
    public override void UndoFunction(PlayerChangeHandler handler) => stat.ChangeValue(-value);
}
