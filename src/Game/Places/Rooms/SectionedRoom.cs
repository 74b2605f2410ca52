namespace Fenholt.Places;

/// <summary>A room that can be extended to the right, one section at a time.</summary>
public sealed class SectionedRoom : Room
{
    /// <summary>From left to right.</summary>
    public Collider[] _sectionedColliders = [];
    public int _sectionsEnabled = 1;

    public override float MaxX => RoomCollider is null ? base.MaxX : _sectionedColliders[_sectionsEnabled - 1].Bounds.MaxX;
    public bool IsWhole => _sectionsEnabled == _sectionedColliders.Length;

    protected override void OnCreated()
    {
        for (var i = _sectionsEnabled; i < _sectionedColliders.Length; i++) _sectionedColliders[i].Object.SetActive(false);
    }

    public void EnableNextSection()
    {
        if (IsWhole) return;
        _sectionedColliders[_sectionsEnabled].Object.SetActive(true);
        _sectionsEnabled++;
    }
}
