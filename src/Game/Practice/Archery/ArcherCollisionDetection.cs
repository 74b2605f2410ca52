namespace Fenholt.Practice;

/// <summary>Lets a free archer climb a structure that he has reached.</summary>
public sealed class ArcherCollisionDetection : Component
{
    public required ArcherObject archer;
    public required SpotRange spot;

    public void CheckForBase()
    {
        if (archer.Occupied) return;
        if (spot.Get<ArcherDefencePost>(out var post)) archer.DefenceStructure(post);
        else if (spot.Get<MannedBase>(out var structure)) archer.DefenceStructure(structure);
    }
}
