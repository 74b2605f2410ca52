/*
 * Activates the exit and has the story teller speak, either when the timer reaches its limit while
 * the town hall still has health, or when the connected barricade's OnDestroy is raised. The first
 * way needs StartTimer, the second SetBarricadeDependency.
 */
namespace Fenholt.Practice;

/// <summary>Opens the exit when the player has held the field for long enough, or when the wall has fallen.</summary>
public sealed class ChekerToEnableQuest : Component
{
    public required SceneObject _teleportToNextScene;
    public required TownHall _townHall;
    public required ConversationLine[] _lines;
    public float _timeToExecuteQuest = 120;

    readonly Timer _waitTimer = new();
    StoryTeller _story = null!;
    Barricade? _barricade;

    [Inject]
    void Construct(StoryTeller story) => _story = story;

    public void SetBarricadeDependency(Barricade barricade)
    {
        _barricade = barricade;
        barricade.OnDestroy.AddListener(EnableQuest);
    }

    public void StartTimer() => _waitTimer.Start();

    public void EnableQuest()
    {
        // Both ways may come true; the active exit shows that the lines have been told.
        if (_teleportToNextScene.Active) return;
        _teleportToNextScene.SetActive(true);
        _story.Tell(_lines);
    }

    protected override void OnFrame()
    {
        _waitTimer.Evaluate(World.Time.Delta);
        if (!_waitTimer.CanCount || _waitTimer.ElapsedTime < _timeToExecuteQuest || _townHall.Health <= 0) return;
        // Otherwise the condition above would hold again in the next frame.
        _waitTimer.Stop();
        EnableQuest();
    }

    protected override void OnDisabled() => _barricade?.OnDestroy.RemoveListener(EnableQuest);
}
