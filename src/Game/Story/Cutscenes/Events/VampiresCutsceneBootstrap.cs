/*
 * Switches the vampires' objects off and the puppets' root on when the cutscene starts, and the
 * reverse when it stops. Only the common root is switched here, not the single puppets.
 */
namespace Fenholt.Story;

/// <summary>Replaces the vampires by puppets during the cutscene.</summary>
public sealed class VampiresCutsceneBootstrap : PlayableDirectorEventsUser
{
    /// <summary>The parent of the puppets.</summary>
    public required Transform _vampiresRoot;
    public required Transform[] _vampirePuppets;

    IReadOnlyList<Vampire> _vampires = [];

    [Inject]
    void Construct(IReadOnlyList<Vampire> vampires)
    {
        // Two vampires and three puppets, for example, throw here at injection, before _vampires
        // is set.
        if (vampires.Count != _vampirePuppets.Length)
            throw new ArgumentException($"The injected list's count must be equal to the count of the {nameof(_vampirePuppets)} list", nameof(vampires));
        _vampires = vampires;
    }

    public override void OnPlayableDirectorStarted() => Act(true);
    public override void OnPlayableDirectorStopped() => Act(false);

    void Act(bool puppets)
    {
        foreach (var vampire in _vampires) vampire.Object.SetActive(!puppets);
        _vampiresRoot.Object.SetActive(puppets);
    }
}
