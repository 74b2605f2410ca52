/*
 * Turns the container's arrows into fire arrows, after the base class has told its listeners.
 */
namespace Fenholt.Buildings;

public sealed class FireArrowUpgrade : UpgradeHolder
{
    public required ArrowContainer arrowContainer;

    public override void Upgrade()
    {
        base.Upgrade();
        arrowContainer.ChangeToFireArrows();
    }
}
