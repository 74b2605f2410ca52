namespace Fenholt.Practice;

/// <summary>A sprite with a picture for each stage of damage.</summary>
public sealed class SpriteStage : Component
{
    public Sprite?[] stages = [];

    /// <summary>By stage; it may be shorter and have gaps.</summary>
    public SceneEvent?[] onSpriteChange = [];

    SpriteRenderer _renderer = null!;

    protected override void OnCreated() => _renderer = Require<SpriteRenderer>();

    public void ChangeSprite(int number)
    {
        onSpriteChange.ElementAtOrDefault(number)?.Invoke();
        _renderer.Sprite = stages[number];
    }
}
