namespace Fenholt.Story;

/// <summary>Finds an object for a cutscene that is only known when it plays.</summary>
public abstract class TransformProvider : Component
{
    public abstract Transform? GetTransform();
}
