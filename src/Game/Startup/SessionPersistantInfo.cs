namespace Fenholt.Startup;

/// <summary>What the player has decided about the tutorial, until the program ends.</summary>
public sealed class SessionPersistantInfo : Component
{
    public bool tutorialCompleted;
    public bool decisionMade;

    public bool TutorialCompleted => tutorialCompleted;
    public bool DecisionMade => decisionMade;

    public void SetTutorialCompleted(bool value) => tutorialCompleted = value;
    public void SetDecisionMade(bool value) => decisionMade = value;
}
