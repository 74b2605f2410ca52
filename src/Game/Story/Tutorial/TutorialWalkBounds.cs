namespace Fenholt.Story;

/// <summary>Keeps the player in a part of the map until he has completed the tutorial.</summary>
public sealed class TutorialWalkBounds : Component
{
    static readonly Vector3 s_outOfReach = new(0, -9999, 0);

    public required MoveZone _tutorialMoveZone;

    SessionPersistantInfo? _persistantInfo;

    protected override void OnCreated()
    {
        _persistantInfo = World.Scenes.Find<SessionPersistantInfo>(includeInactive: true);
        _tutorialMoveZone.Object.SetActive(_persistantInfo is not null);
        Enabled = _persistantInfo is not null;
    }

    protected override void OnFrame()
    {
        if (_persistantInfo!.TutorialCompleted) Enabled = false;
    }

    protected override void OnDisabled() => RemoveBounds();

    /// <summary>Moves the zone away, which frees the player.</summary>
    public void RemoveBounds() => _tutorialMoveZone.Position = s_outOfReach;
}
