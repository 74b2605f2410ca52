namespace Fenholt.Story;

/// <summary>Speaks for the scene of the controller on its object.</summary>
public sealed class CutsceneControllerEventsProvider : PlayableDirectorEventsProviderBase
{
    CutsceneController _cutsceneController = null!;

    protected override PlayableDirector? CutsceneInstance => _cutsceneController.CutsceneDirector;

    protected override void OnCreated() => _cutsceneController = Require<CutsceneController>();
    protected override void OnEnabled() => _cutsceneController.CreatedNewDirector += Listen;
    protected override void OnDisabled() => _cutsceneController.CreatedNewDirector -= Listen;

    void Listen(PlayableDirector director) => Subscribe();
}
