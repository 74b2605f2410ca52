/*
 * Lets the panel action send a shooter down while the proximity module is active and the post has
 * shooters. The module's events set activationAllowed, without which ActivateBut does not request
 * the panel through Want. Leaving the area or losing the last shooter withdraws the request, and
 * the activated flag keeps either call from being repeated.
 */
namespace Fenholt.Buildings;

/// <summary>Offers to send a shooter down while the hero is near his post.</summary>
public sealed class DropArcherFromTowerBut : Component
{
    public ArcherDefencePost archerDefencePost = null!;
    public BottomPanelController ButPanelController = null!;
    public ActivateUponGetCloseModule activateUponGetCloseModule = null!;
    public bool enableToActivate;

    public bool activated { get; private set; }
    public bool activationAllowed { get; private set; }

    protected override void OnCreated()
    {
        if (!enableToActivate) return;
        activateUponGetCloseModule.onActivate.AddListener(AllowActivationAndTryActivate);
        activateUponGetCloseModule.onDeactivate.AddListener(DeactivateAndProhibitActivation);
    }

    protected override void OnEnabled() => InputEvents.OnPanelAction += DropArcher;
    protected override void OnDisabled() => InputEvents.OnPanelAction -= DropArcher;

    /// <summary>Hides the button when the shooters have died or their post has fallen.</summary>
    protected override void OnFrame()
    {
        if (activated && !archerDefencePost.hasShooters) DeactivateBut();
    }

    public void AllowActivationAndTryActivate()
    {
        activationAllowed = true;
        // A shooter equipped while the hero is already near also brings up the button, until
        // DeactivateAndProhibitActivation removes this handler.
        archerDefencePost.onRecruitEquipped += ActivateBut;
        if (archerDefencePost.hasShooters) ActivateBut();
    }

    public void DeactivateAndProhibitActivation()
    {
        activationAllowed = false;
        DeactivateBut();
        archerDefencePost.onRecruitEquipped -= ActivateBut;
    }

    public void ActivateBut()
    {
        // Further recruits stop here, because the panel has already been requested.
        if (!activationAllowed || activated) return;
        activated = true;
        ButPanelController.Want(this, true);
    }

    public void DeactivateBut()
    {
        if (!activated) return;
        activated = false;
        ButPanelController.Want(this, false);
    }

    public void DropArcher()
    {
        if (!activated) return;
        archerDefencePost.UnequipShooterFromDefencePost();
        // While shooters remain, the button stays for another press; an empty post hides it at
        // once instead of at the next OnFrame.
        if (!archerDefencePost.hasShooters) DeactivateBut();
    }
}
