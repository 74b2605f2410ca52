namespace Fenholt.Scenes;

/// <summary>Does something once everything stands.</summary>
sealed class Soon : Component
{
    public required Action act;

    protected override void OnFirstRun() => act();
}
