namespace Fenholt.Story;

/// <summary>Provides the events of the cutscene that belongs to the controller on the same object.</summary>
public sealed class CutsceneControllerEventsProvider : PlayableDirectorEventsProviderBase
{
    CutsceneController _cutsceneController = null!;

    protected override PlayableDirector? CutsceneInstance => _cutsceneController.CutsceneDirector;

    protected override void OnCreated() => _cutsceneController = Require<CutsceneController>();
    protected override void OnEnabled() => _cutsceneController.CreatedNewDirector += Listen;
    protected override void OnDisabled() => _cutsceneController.CreatedNewDirector -= Listen;

    void Listen(PlayableDirector director) => Subscribe();
}
