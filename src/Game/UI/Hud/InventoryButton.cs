namespace Fenholt.UI;

/// <summary>Opens the hero's inventory.</summary>
public sealed class InventoryButton : PlayerInputButton
{
    protected override void Press(PlayerInput input) => input.OpenInventory();
}
