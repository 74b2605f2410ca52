/*
 * Plays the particles when the level manager of the chosen hero reports a gained level, and
 * listens only while enabled.
 */
namespace Fenholt.Effects;

/// <summary>Shows an effect on the hero when he reaches a new level.</summary>
public sealed class LevelUpSign : Component
{
    public required ParticleSystem particles;

    /// <summary>
    /// Null if no hero was chosen at injection; the component then subscribes to nothing.
    /// </summary>
    HeroDataAccessor.LevelManager? _level;

    [Inject]
    void Construct(UserDataAccessService data) => _level = data.progress.getCurrentChoosedHero()?.levelManager;

    protected override void OnEnabled()
    {
        if (_level is not null) _level.onLevelProgressChange += Show;
    }

    protected override void OnDisabled()
    {
        if (_level is not null) _level.onLevelProgressChange -= Show;
    }

    void Show(float progress, int levelsGained)
    {
        // The event also reports progress within a level, with no level gained.
        if (levelsGained > 0) particles.Play();
    }
}
