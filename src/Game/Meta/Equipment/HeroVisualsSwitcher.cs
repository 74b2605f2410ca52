/*
 * Shows one hero's picture at a time and gives others access to its SpriteChanger. ShowHero hides
 * the current picture before it looks up the next one.
 */
namespace Fenholt.Meta;

/// <summary>Shows the picture of the selected hero.</summary>
public sealed class HeroVisualsSwitcher : Component
{
    public HeroVisual[] heroes = [];

    HeroVisual? _currentHeroVisual;

    public SpriteChanger? spriteChanger => _currentHeroVisual?.Visual;

    public void ShowHero(string hero_id)
    {
        _currentHeroVisual?.Hide();
        // An unknown id keeps the previous picture as the current one, though hidden.
        _currentHeroVisual = Array.Find(heroes, hero => hero.HeroID == hero_id) ?? _currentHeroVisual;
        if (_currentHeroVisual is null) Log.Error($"we don't have Visuals for hero \"{hero_id}\"");
        else if (_currentHeroVisual.HeroID == hero_id) _currentHeroVisual.Show();
    }
}
