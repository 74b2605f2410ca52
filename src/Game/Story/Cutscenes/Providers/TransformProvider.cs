namespace Fenholt.Story;

/// <summary>Knows whom a scripted scene means, when that is only known once it plays.</summary>
public abstract class TransformProvider : Component
{
    public abstract Transform? GetTransform();
}
