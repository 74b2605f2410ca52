/*
 * Changes one stored count by a signed amount per click. The row keeps the title from its first
 * creation.
 */
namespace Fenholt.Developer;

public sealed class ChangeResourceCheat : CheatWithButton
{
    public required CountStoreObject _resource;
    public string _resourceName = "resources";
    public int _term = 100;

    public override ButtonInfo ButtonInfo => Info($"{(_term < 0 ? "Subtract" : "Add")} {_term} {_resourceName}");

    protected override void OnButtonClicked() => _resource.ChangeValue(_term);
}
