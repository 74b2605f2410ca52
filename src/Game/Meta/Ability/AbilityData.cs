namespace Fenholt.Meta;

/// <summary>A talent as its designer made it.</summary>
public sealed class AbilityData
{
    /// <summary>Leaves the picture of the rarity behind it to be seen.</summary>
    static readonly Vector3 s_shownBefore = new(0.76f, 0.76f, 1);

    public Phrase name = Phrase.Empty;
    public string skillID = "";
    public SkillType skillType;
    public string skillSprite = "";

    /// <summary>Reads well before "+ 5%", too.</summary>
    public Phrase skillDescription = Phrase.Empty;
    public Phrase bonusDescription = Phrase.Empty;

    /// <summary>The weight in a draw, from the balance configs.</summary>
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
