namespace Fenholt.Story;

/// <summary>A lesson that leaves something on the map.</summary>
public interface ILastingHint
{
    void ViewLastStage();
}
