namespace Fenholt.Story;

public sealed class ThrowGrenadeQuestBinder : QuestBinder
{
    public required GrenadeSpawner _grenadeSpawner;

    /// <summary>Raised for other components that wait for a grenade.</summary>
    public readonly SceneEvent onThrown = [];

    public override void CompleteBindedQuest()
    {
        base.CompleteBindedQuest();
        onThrown.Invoke();
    }

    /// <summary>A hero who has no grenades left has already thrown them, and could not complete the quest.</summary>
    protected override void OnFirstRun()
    {
        if (_grenadeSpawner.grenades.Count <= 0) CompleteBindedQuest();
    }

    protected override void OnEnabled() => _grenadeSpawner.AddCallBackOnGrenadeThrow(CompleteBindedQuest);
    protected override void OnDisabled() => _grenadeSpawner.RemoveCallBackOnGrenadeThrow(CompleteBindedQuest);
}
