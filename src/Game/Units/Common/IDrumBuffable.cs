namespace Fenholt.Units;

/// <summary>A unit whose health a drum can raise.</summary>
public interface IDrumBuffable
{
    void HealthBuff(float amount);
}
