namespace Fenholt.Buildings;

partial class Building
{
    /// <summary>The health of a building.</summary>
    public sealed class Integrity
    {
        public ParticleSystem[] hitEffects = [];

        /// <summary>Whether nobody can harm it for now.</summary>
        public Func<bool>? isSpared;

        float _health;

        /// <summary>The share that is left, and by how much the health has changed.</summary>
        public event Action<float, float>? onHealthChange;
        public event Action? onHealthEnd;

        public float health
        {
            get => _health;
            set => Change(value, 0);
        }

        public float maxHp { get; private set; }

        /// <summary>Health restored by a second of work.</summary>
        public float repairSpeedCoef { get; private set; }
        public float hpPercent => maxHp > 0 ? _health / maxHp : 0;

        /// <summary>In silence: nobody is told of a change.</summary>
        public void Init(float hp, float maxHp, float repairDuration) =>
            (_health, this.maxHp, repairSpeedCoef) = (hp, maxHp, maxHp / repairDuration);

        /// <summary>Whether there was anything left to hurt.</summary>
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

        /// <summary>Whether anything is left to repair.</summary>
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
