namespace Fenholt.Buildings;

public sealed class FireArrowUpgrade : UpgradeHolder
{
    public ArrowContainer arrowContainer = null!;

    public override void Upgrade()
    {
        base.Upgrade();
        arrowContainer.ChangeToFireArrows();
    }
}
