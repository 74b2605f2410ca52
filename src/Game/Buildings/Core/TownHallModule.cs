using Fenholt.Level;

namespace Fenholt.Buildings;

/// <summary>Makes a building the town hall: the middle of the settlement, whose fall loses the day.</summary>
public sealed class TownHallModule : Component
{
    [Inject]
    public void Construct(GameManager gameManager) => gameManager.AttachTownHall(this);
}
