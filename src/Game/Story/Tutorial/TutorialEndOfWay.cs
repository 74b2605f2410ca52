namespace Fenholt.Story;

/// <summary>Nobody comes past it on the right, and whoever tries is told why.</summary>
public sealed class TutorialEndOfWay : Component
{
    /// <summary>Whoever has gone so far away and comes back is told again.</summary>
    const float Away = 6;

    public required Movement hero;
    public required Phrase reason;

    PlayerControls _controls = null!;
    StoryTeller _story = null!;
    bool _isTold;

    [Inject]
    void Construct(PlayerControls controls, StoryTeller story) => (_controls, _story) = (controls, story);

    protected override void OnFrame()
    {
        hero.SetBounds(hero.minX, Position.X);
        _isTold &= hero.Position.X > Position.X - Away;
        // Nobody reads it beside a lesson.
        if (_isTold || _story.IsInterrupted || _controls.Move.Horizontal <= 0 || !hero.IsAtEnd(1)) return;
        _isTold = true;
        // In passing: there are signs to read.
        Aside.Say(this, reason);
    }
}
