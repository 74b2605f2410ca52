namespace Fenholt.Units;

/// <summary>Whoever feels better near a drum.</summary>
public interface IDrumBuffable
{
    void HealthBuff(float amount);
}
