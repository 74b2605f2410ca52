namespace Fenholt.Units;

/// <summary>Why the squad does not do what the hero wants.</summary>
public enum Refusal
{
    /// <summary>The squad is empty.</summary>
    Alone,

    /// <summary>No unit has heard the call.</summary>
    Unheard,

    /// <summary>A newcomer has got up, and will follow the next call.</summary>
    GettingUp,

    /// <summary>The squad has no room for all units that would follow.</summary>
    Full,

    /// <summary>The only units nearby cannot leave their place, such as archers on a tower.</summary>
    Bound,

    /// <summary>There is work here, but no member can do it. The first one only walks ahead.</summary>
    NobodyFit,

    /// <summary>No member can build or repair what is waiting here.</summary>
    BuilderMissed,
}
