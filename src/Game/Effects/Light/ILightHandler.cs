namespace Fenholt.Effects;

/// <summary>Receives the colour of the current hour from the clock.</summary>
public interface ILightHandler
{
    void GetComponent();
    void SetParameters(Color gradientColor);
}
