/*
 * Makes figures do cheap work in each frame and call each other through events. Each figure raises
 * its own event at intervals, and a figure whose obj points to it answers by counting and clearing
 * its flags.
 */
namespace Fenholt.Developer;

/// <summary>Adds load for each figure of the test: little work, but in every frame.</summary>
public sealed class TesterForObject : Component
{
    const float Interval = 0.25f;

    public TesterForObject? obj;

    float timer;
    int count, frames;
    bool test_bool_1, test_bool_2, test_bool_3, test_bool_4, test_bool_5;

    public event Action? DoAction;

    /// <summary>
    /// Listens to the other figure's event, not its own. Without a partner, nothing is connected.
    /// </summary>
    protected override void OnFirstRun() => obj?.DoAction += Answer;

    protected override void OnFrame()
    {
        timer += World.Time.Delta;
        if (timer > Interval)
        {
            DoAction?.Invoke();
            // The excess is dropped, so the pace depends on the frame rate: at 0.1 seconds a
            // frame, the event comes in every third frame.
            timer = 0;
        }
        frames++;
        // Each case sets one flag and clears the next two, and flag 1 follows flag 5.
        switch (World.Random.Range(0, 4))
        {
            case 0: (test_bool_1, test_bool_2, test_bool_3) = (true, false, false); break;
            case 1: (test_bool_2, test_bool_3, test_bool_4) = (true, false, false); break;
            case 2: (test_bool_3, test_bool_4, test_bool_5) = (true, false, false); break;
            default: (test_bool_4, test_bool_5, test_bool_1) = (true, false, false); break;
        }
    }

    void Answer()
    {
        count++;
        test_bool_1 = test_bool_2 = test_bool_3 = test_bool_4 = test_bool_5 = false;
    }
}
