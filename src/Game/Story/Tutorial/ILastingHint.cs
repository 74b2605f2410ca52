namespace Fenholt.Story;

/// <summary>A lesson that leaves a hint on the map.</summary>
public interface ILastingHint
{
    void ViewLastStage();
}
