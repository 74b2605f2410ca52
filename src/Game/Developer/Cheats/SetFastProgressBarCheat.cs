/*
 * Sets the production time of the building work found in the scene at the moment of the click to
 * 10.
 */
namespace Fenholt.Developer;

public sealed class SetFastProgressBarCheat : CheatWithButton
{
    const float Fast = 10;

    public override ButtonInfo ButtonInfo => Info("Set Fast Progress");

    protected override void OnButtonClicked()
    {
        foreach (var progress in Object.Scene!.FindAll<BuildingWorkProgress>()) progress.TimeToProduce = Fast;
    }
}
