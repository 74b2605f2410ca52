namespace Fenholt.Buildings;

public sealed class AlchemyStandAnimationController : ProdBaseAnimationController
{
    /// <summary>He takes down what he finds out.</summary>
    public void Write(bool value) => Set("Write", value);
}
