namespace Fenholt.Buildings;

public sealed class AlchemyStandAnimationController : ProdBaseAnimationController
{
    /// <summary>The worker takes notes during an exploration.</summary>
    public void Write(bool value) => Set("Write", value);
}
