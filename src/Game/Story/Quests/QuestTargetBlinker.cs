/*
 * Compares the first active quest with the chosen one in each frame, and adds a SpriteBlink to its
 * own object once they match. When another quest takes first place, it stops the blink and
 * destroys itself, so it serves for one run only.
 */
namespace Fenholt.Story;

/// <summary>Lets the target of a quest blink while the quest is the current one.</summary>
public sealed class QuestTargetBlinker : Component
{
    public required QuestConfiguration _questToBlinkOn;
    public List<PictureRenderer> _spritesToBlink = [];
    public float _blinkDuration = 1.5f;

    QuestSystem _questSystem = null!;
    SpriteBlink? _spriteBlink;

    [Inject]
    void Construct(QuestSystem questSystem) => _questSystem = questSystem;

    protected override void OnFrame()
    {
        // An empty list changes nothing: a blink that has begun goes on until a different quest is
        // first.
        if (_questSystem.ActiveQuests is not [var present, ..]) return;
        if (_spriteBlink is null && present == _questToBlinkOn)
        {
            _spriteBlink = Object.Add(new SpriteBlink());
            _spriteBlink.Init(_spritesToBlink, _blinkDuration);
            _spriteBlink.StartBlinking();
        }
        else if (_spriteBlink is not null && present != _questToBlinkOn)
        {
            _spriteBlink.StopBlinking();
            _spriteBlink.Destroy();
            Destroy();
        }
    }
}
