/*
 * Receives the entry, the exit and the next-button press of a tutorial lesson.
 */
namespace Fenholt.Story;

public interface ITutorialState
{
    void OnNextButtonClicked();
    void OnEnterState();
    void OnExitState();
}
