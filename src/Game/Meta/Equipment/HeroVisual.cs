/*
 * Colours and scales all pictures below one hero's object and switches that object on or off.
 * ChangeColor stores the two flags and derives the colour from them; OnCreated collects the
 * pictures and applies the flags at once.
 */
namespace Fenholt.Meta;

/// <summary>The picture of one hero on an inventory screen. It is darkened unless the hero is the selected one.</summary>
public sealed class HeroVisual : Component
{
    const float SecondsToScale = 1;

    static readonly Color s_shade = new(0.5f, 0.5f, 0.5f);

    public string HeroID = DataStrings.Hero.Warrior;
    public SpriteChanger? Visual;
    public required SceneObject _objectToEnable;
    public Color closedColor = Color.White;
    public bool isUnlocked = true;
    public bool isMain = true;

    /// <summary>
    /// Empty until OnCreated. An earlier ChangeColor reaches no picture, but its flags are kept and
    /// applied then.
    /// </summary>
    List<PictureRenderer> _sprites = [];

    public void Show() => _objectToEnable.SetActive(true);
    public void Hide() => _objectToEnable.SetActive(false);

    public void ChangeColor(bool isUnlocked, bool isMain, float duration)
    {
        (this.isUnlocked, this.isMain) = (isUnlocked, isMain);
        // Locked comes first: a locked hero gets closedColor even if he is the main one.
        var color = !isUnlocked ? closedColor : isMain ? Color.White : s_shade;
        foreach (var sprite in _sprites)
        {
            // A colour change that is still running would go on overwriting the new colour.
            World.Tweens.Kill(sprite);
            if (duration <= 0) sprite.Color = color;
            else sprite.ColorTo(color, duration).Unscaled();
        }
    }

    public void ChangeScale(Vector2 scale) => Transform.ScaleTo(new Vector3(scale, 1), SecondsToScale).Unscaled();

    protected override void OnCreated()
    {
        _sprites = Object.GetAllBelow<PictureRenderer>();
        ChangeColor(isUnlocked, isMain, 0);
    }
}
