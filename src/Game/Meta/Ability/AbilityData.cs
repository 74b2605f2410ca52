namespace Fenholt.Meta;

/// <summary>The texts, picture and effects of a talent.</summary>
public sealed class AbilityData
{
    /// <summary>Smaller than the picture of the rarity behind it, so that this stays visible.</summary>
    static readonly Vector3 s_shownBefore = new(0.76f, 0.76f, 1);

    public Phrase name = Phrase.Empty;
    public string skillID = "";
    public SkillType skillType;
    public string skillSprite = "";

    /// <summary>Is also shown in front of "+ 5%".</summary>
    public Phrase skillDescription = Phrase.Empty;
    public Phrase bonusDescription = Phrase.Empty;

    /// <summary>The weight in a draw, from the balance table.</summary>
    public float oddsRatio;
    public Template? particle;

    public static Vector2 skillSize { get; } = new(190);

    public UIRect CreateSkillImage(SceneObject parent)
    {
        var icon = IconElement.Create(skillSprite, $"{skillType}", skillSize, parent);
        icon.Transform.LocalScale = s_shownBefore;
        return icon;
    }

    public UIRect CreateBackgroundImage(string sprite, SceneObject parent) => IconElement.Create(sprite, "bg", skillSize, parent);

    public ParticleSystem? CreateParticles(SceneObject parent)
    {
        if (particle?.Build() is not { } copy) return null;
        parent.Children.Add(copy);
        return copy.Require<ParticleSystem>();
    }
}
