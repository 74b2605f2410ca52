namespace Fenholt.Units;

/// <summary>The older archers' rig; it takes any arrow as it is.</summary>
public class ArcherManager : Component
{
    public void ChangeArrow(ArrowHolder arrowHolder) { }
}
