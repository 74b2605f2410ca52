using Fenholt.Level;
using Fenholt.Story;

namespace Fenholt.Scenes;

/// <summary>While a tutorial says from where enemies come, nobody else has to.</summary>
sealed class FirstEveningAlerts : Component
{
    public required WaveMaster waves;

    protected override void OnFirstRun() => waves.showAlerts = !TutorialWaveMaster.isActive;
}
