namespace Fenholt.Practice;

/// <summary>A sprite with a picture for each stage of damage.</summary>
public sealed class SpriteStage : Component
{
    public Sprite?[] stages = [];

    /// <summary>Indexed by stage. It may be shorter than the stages and contain null.</summary>
    public SceneEvent?[] onSpriteChange = [];

    SpriteRenderer _renderer = null!;

    protected override void OnCreated() => _renderer = Require<SpriteRenderer>();

    public void ChangeSprite(int number)
    {
        onSpriteChange.ElementAtOrDefault(number)?.Invoke();
        _renderer.Sprite = stages[number];
    }
}
