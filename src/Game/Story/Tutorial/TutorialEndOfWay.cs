namespace Fenholt.Story;

/// <summary>Nobody comes past it on the right, and whoever tries is told why.</summary>
public sealed class TutorialEndOfWay : Component
{
    const float ToRead = 6, Earshot = 6;

    public required Movement hero;
    public required ConversationLine[] reason;

    PlayerControls _controls = null!;
    StoryTeller _story = null!;
    bool _isTold;

    [Inject]
    void Construct(PlayerControls controls, StoryTeller story) => (_controls, _story) = (controls, story);

    protected override void OnFrame()
    {
        hero.SetBounds(hero.minX, Position.X);
        if (_isTold && hero.Position.X < Position.X - Earshot) _story.Drop(reason);
        if (_isTold || _controls.Move.Horizontal <= 0 || !hero.IsAtEnd(1)) return;
        _isTold = true;
        _story.Tell(reason, seconds: ToRead);
    }
}
