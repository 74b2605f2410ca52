namespace Fenholt.Story;

/// <summary>Starts its scene whenever the hero comes by.</summary>
public sealed class CutsceneControllerTriggerStarter : Component
{
    public required CutsceneController _cutsceneController;
    public float _startCutsceneDelay;

    protected override void OnTriggerEnter(Collider other)
    {
        if (Enabled && other.TryGet<Player>(out _)) _cutsceneController.StartCutscene(_startCutsceneDelay);
    }
}
