namespace Fenholt.Level;

/// <summary>Shows more of the land at each new stage of the settlement.</summary>
public sealed class SceneObjectsEnabler_OnNextGameState : Component
{
    public List<SceneObject> onSecondGameState = [];
    public List<SceneObject> onThirdGameState = [];

    GameManager _gameMgr = null!;

    [Inject]
    public void Construct(GameManager gameMgr) => _gameMgr = gameMgr;

    protected override void OnEnabled() => _gameMgr.OnNextGameStateLevel += ShowMore;
    protected override void OnDisabled() => _gameMgr.OnNextGameStateLevel -= ShowMore;

    /// <summary>For stages that were reached on earlier days.</summary>
    protected override void OnFirstRun() => ShowMore();

    void ShowMore()
    {
        if (_gameMgr.GameStateLevel >= 2) Show(onSecondGameState);
        if (_gameMgr.GameStateLevel >= 3) Show(onThirdGameState);
    }

    static void Show(List<SceneObject> newcomers)
    {
        foreach (var newcomer in newcomers) newcomer.SetActive(true);
    }
}
