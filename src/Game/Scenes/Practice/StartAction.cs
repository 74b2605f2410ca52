namespace Fenholt.Scenes;

/// <summary>Runs an action when all objects have been created.</summary>
sealed class StartAction : Component
{
    public required Action act;

    protected override void OnFirstRun() => act();
}
