/*
 * Activates the objects listed for the stage that the settlement has just reached. ShowMore
 * listens only while the component is enabled and reads the level at each event; stages other than
 * 2 and 3 give an empty list.
 */
namespace Fenholt.Level;

/// <summary>Shows more of the land each time the settlement has grown.</summary>
public sealed class SceneObjectsEnabler_OnNextGameState : Component
{
    public List<SceneObject> onSecondGameState = [];
    public List<SceneObject> onThirdGameState = [];

    GameManager _gameMgr = null!;

    [Inject]
    public void Construct(GameManager gameMgr) => _gameMgr = gameMgr;

    protected override void OnEnabled() => _gameMgr.OnNextGameStateLevel += ShowMore;
    protected override void OnDisabled() => _gameMgr.OnNextGameStateLevel -= ShowMore;

    void ShowMore()
    {
        List<SceneObject> newcomers = _gameMgr.GameStateLevel switch { 2 => onSecondGameState, 3 => onThirdGameState, _ => [] };
        foreach (var newcomer in newcomers) newcomer.SetActive(true);
    }
}
