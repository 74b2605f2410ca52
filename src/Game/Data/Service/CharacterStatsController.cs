namespace Fenholt.Data;

/// <summary>Connects the hero in the scene with the combat values of his record.</summary>
public sealed class CharacterStatsController : Component
{
    UserDataAccessService _userData = null!;

    public CharacterStats stats { get; private set; } = new();
    public HeroDataAccessor? heroData { get; private set; }

    [Inject]
    public void Construct(UserDataAccessService userData) => _userData = userData;

    protected override void OnCreated() => Initialize();

    public void Initialize()
    {
        heroData = _userData.progress.getHero(Require<Player>().heroId);
        if (heroData is not null) stats = heroData.stats;
    }
}
