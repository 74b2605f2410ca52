namespace Fenholt.Data;

public sealed partial class HeroDataAccessor
{
    public sealed class LevelManager
    {
        readonly HeroDataAccessor _hero;
        readonly HeroData _data;
        HeroLevelConfigAccessor? _levelConfig;

        internal LevelManager(HeroDataAccessor hero)
        {
            _hero = hero;
            _data = hero._data;
            _levelConfig = hero.getCurrentHeroLevelConfig();
        }

        /// <summary>Raised with the new level.</summary>
        public event Action<int>? onLevelChange;

        /// <summary>Raised with the progress towards the next level, from 0 to 1, and the number of levels gained.</summary>
        public event Action<float, int>? onLevelProgressChange;

        public int level => _data.level;
        public int xp => _data.xp;

        /// <summary>The last level requires no experience. It returns the largest number, so it is never completed.</summary>
        public int xpToNextLevel => _levelConfig is { required_xp: > 0 } config ? config.required_xp : int.MaxValue;

        public void AddXP(float xpAmount)
        {
            if (xpAmount <= 0 || _levelConfig is null) return;
            _data.xp += (int)xpAmount;
            tryConvertXpToLevel();
            _data.isUpdated = true;
        }

        /// <returns>The number of levels gained.</returns>
        public int tryConvertXpToLevel()
        {
            var gained = 0;
            for (var needed = xpToNextLevel; _data.xp >= needed; needed = xpToNextLevel)
            {
                _data.xp -= needed;
                _data.level++;
                _levelConfig = _hero.getCurrentHeroLevelConfig();
                gained++;
                onLevelChange?.Invoke(_data.level);
            }
            if (gained > 0) _hero.RecalculateStats();
            onLevelProgressChange?.Invoke(_levelConfig is null ? 0 : (float)_data.xp / xpToNextLevel, gained);
            return gained;
        }
    }
}
