/*
 * Passes the count and progress to its one variant, so the tool type and maximum are ignored.
 */
namespace Fenholt.Buildings;

public sealed class SingleChoiceVariant : ToolCounter
{
    public required UIInstrumentVariant variant;

    public override void SetVariantToolCount(InstrumentForUnit type, int count, bool isMax) => variant.SetCountText(count);
    protected override void ShowProgress(float progress) => variant.progressBar.FillAmount = progress;
}
