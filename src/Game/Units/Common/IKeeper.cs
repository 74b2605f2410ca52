namespace Fenholt.Units;

/// <summary>A group that pigs can belong to: squad, defence line, post or bonfire.</summary>
public interface IKeeper
{
    /// <summary>Called when the pig leaves the group, possibly for another one.</summary>
    void LetGo(UnitObject pig);
}

/// <summary>A high place, where only units that shoot are of any use.</summary>
public interface IPost : IKeeper;
