namespace Fenholt.Units;

/// <summary>The owner of pigs: squad, defence line, post or bonfire.</summary>
public interface IKeeper
{
    /// <summary>Called when a pig leaves this keeper.</summary>
    void LetGo(UnitObject pig);
}

/// <summary>A place on a building, for shooters only.</summary>
public interface IPost : IKeeper;
