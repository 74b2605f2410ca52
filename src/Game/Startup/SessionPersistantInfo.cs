namespace Fenholt.Startup;

/// <summary>The player's answer to the question about the tutorial. Forgotten when the program ends.</summary>
public sealed class SessionPersistantInfo : Component
{
    public bool TutorialCompleted { get; private set; }
    public bool DecisionMade { get; private set; }

    public void SetTutorialCompleted(bool value) => TutorialCompleted = value;
    public void SetDecisionMade(bool value) => DecisionMade = value;
}
