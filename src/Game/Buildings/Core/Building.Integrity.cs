namespace Fenholt.Buildings;

partial class Building
{
    /// <summary>The health of a building.</summary>
    public sealed class Integrity
    {
        public ParticleSystem[] hitEffects = [];

        /// <summary>Whether the building cannot be damaged for now.</summary>
        public Func<bool>? isSpared;

        float _health;

        /// <summary>Raised with the fraction of health that is left, and the change of health.</summary>
        public event Action<float, float>? onHealthChange;
        public event Action? onHealthEnd;

        public float health
        {
            get => _health;
            set => Change(value, 0);
        }

        public float maxHp { get; private set; }

        /// <summary>The health that one second of work restores.</summary>
        public float repairSpeedCoef { get; private set; }
        public float hpPercent => maxHp > 0 ? _health / maxHp : 0;

        /// <summary>Sets the values without raising events.</summary>
        public void Init(float hp, float maxHp, float repairDuration) =>
            (_health, this.maxHp, repairSpeedCoef) = (hp, maxHp, maxHp / repairDuration);

        /// <summary>Whether the building could be damaged.</summary>
        public bool doDamage(float value)
        {
            if (_health <= 0 || isSpared?.Invoke() is true) return false;
            foreach (var effect in hitEffects)
            {
                effect.Object.SetActive(true);
                effect.Play();
            }
            Change(MathF.Max(_health - value, 0), -value);
            if (_health <= 0) onHealthEnd?.Invoke();
            return true;
        }

        /// <summary>Whether the building needs more repairs.</summary>
        public bool doRepair(float power) => doHeal(repairSpeedCoef * power);

        public bool doHeal(float value)
        {
            Change(MathF.Min(_health + value, maxHp), value);
            return _health < maxHp;
        }

        public void HealToMaxHP() => Change(maxHp, maxHp - _health);
        public void HealHalfOfHPLack() => doHeal((maxHp - _health) / 2);

        void Change(float health, float change)
        {
            _health = health;
            onHealthChange?.Invoke(hpPercent, change);
        }
    }
}
