namespace Fenholt.Story;

/// <summary>An invisible barrier on the right. A player who tries to pass it is told the reason.</summary>
public sealed class TutorialEndOfWay : Component
{
    /// <summary>The reason is repeated after the player has been this far away.</summary>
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
        // Lessons have priority.
        if (_isTold || _story.IsInterrupted || _controls.Move.Horizontal <= 0 || !hero.IsAtEnd(1)) return;
        _isTold = true;
        // Said briefly, because there are other texts to read here.
        Aside.Say(this, reason);
    }
}
