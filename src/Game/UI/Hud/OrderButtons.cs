namespace Fenholt.UI;

/// <summary>Calls the pigs around the hero.</summary>
public sealed class CallButton : PlayerInputButton
{
    protected override void Press(PlayerInput input) => input.Call();
}

/// <summary>Sends a pig to work.</summary>
public sealed class SendButton : PlayerInputButton
{
    protected override void Press(PlayerInput input) => input.Send();
}
