namespace Fenholt.Story;

/// <summary>Leads the player through the end of the demo, once the vampires are hunted down.</summary>
public sealed class DemoEndSequenceEnabler : Component
{
    public void EnableLastDemoSequence()
    {
    }
}
