namespace Fenholt.Units;

/// <summary>Can be healed by a drum.</summary>
public interface IDrumBuffable
{
    void HealthBuff(float amount);
}
