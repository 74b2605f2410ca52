namespace Fenholt.Units;

/// <summary>Why the squad does not do what the hero wants.</summary>
public enum Refusal
{
    /// <summary>The squad is empty.</summary>
    Alone,

    /// <summary>All who followed the hero have left the squad to fight.</summary>
    Fighting,

    /// <summary>No pig is in range of the call.</summary>
    Unheard,

    /// <summary>A newcomer has stood up. The next call takes it along.</summary>
    GettingUp,

    /// <summary>The squad is full.</summary>
    Full,

    /// <summary>A builder follows the hero and leaves its site unfinished.</summary>
    Unfinished,

    /// <summary>Only pigs that cannot leave their place are in range, such as archers on a tower.</summary>
    Bound,

    /// <summary>No member can do the work here, so the first one only goes ahead.</summary>
    NoneFit,

    /// <summary>No member can build or repair the building here.</summary>
    BuilderMissed,
}
