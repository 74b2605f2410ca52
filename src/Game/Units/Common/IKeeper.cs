namespace Fenholt.Units;

/// <summary>Whose pigs are: squad, line, post or fire.</summary>
public interface IKeeper
{
    /// <summary>The pig belongs to nobody any more, or to somebody else in a moment.</summary>
    void LetGo(UnitObject pig);
}

/// <summary>High up, where only those who shoot are of any use.</summary>
public interface IPost : IKeeper;
