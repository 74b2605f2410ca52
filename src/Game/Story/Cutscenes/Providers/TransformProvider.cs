namespace Fenholt.Story;

/// <summary>Finds an object that takes part in a cutscene, such as the hero. It is looked up when the cutscene plays.</summary>
public abstract class TransformProvider : Component
{
    public abstract Transform? GetTransform();
}
