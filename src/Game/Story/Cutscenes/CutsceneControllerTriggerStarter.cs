namespace Fenholt.Story;

/// <summary>Starts its cutscene whenever the hero enters its trigger.</summary>
public sealed class CutsceneControllerTriggerStarter : Component
{
    public required CutsceneController _cutsceneController;
    public float _startCutsceneDelay;

    protected override void OnTriggerEnter(Collider other)
    {
        if (Enabled && other.TryGet<Player>(out _)) _cutsceneController.StartCutscene(_startCutsceneDelay);
    }
}
