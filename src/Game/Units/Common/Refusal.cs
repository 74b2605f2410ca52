namespace Fenholt.Units;

/// <summary>Why the squad does not do what the hero wants.</summary>
public enum Refusal
{
    /// <summary>Nobody is with him who could obey.</summary>
    Alone,

    /// <summary>Nobody has heard the call.</summary>
    Unheard,

    /// <summary>A newcomer has stood up, and comes with the next call.</summary>
    GettingUp,

    /// <summary>There is no place for all who would come.</summary>
    Full,

    /// <summary>Nobody else is near than those who cannot leave their place, such as archers on a tower.</summary>
    Bound,

    /// <summary>There is something to do here, but nobody in the squad knows how: the first one only goes ahead.</summary>
    NobodyFit,

    /// <summary>Nobody in the squad can build or mend what waits for it here.</summary>
    BuilderMissed,
}
