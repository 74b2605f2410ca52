namespace Fenholt.Effects;

/// <summary>Takes the colour of the hour from the clock.</summary>
public interface ILightHandler
{
    void GetComponent();
    void SetParameters(Color gradientColor);
}
