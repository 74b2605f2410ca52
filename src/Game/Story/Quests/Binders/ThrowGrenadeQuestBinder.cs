namespace Fenholt.Story;

public sealed class ThrowGrenadeQuestBinder : QuestBinder
{
    public GrenadeSpawner _grenadeSpawner = null!;

    protected override void OnEnabled() => _grenadeSpawner.AddCallBackOnGrenadeThrow(CompleteBindedQuest);
    protected override void OnDisabled() => _grenadeSpawner.RemoveCallBackOnGrenadeThrow(CompleteBindedQuest);
}
