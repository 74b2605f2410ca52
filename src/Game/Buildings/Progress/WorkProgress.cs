/*
 * Holds one number, initially 0, and tells listeners only when it changes, so setting 0 first
 * raises nothing.
 */
namespace Fenholt.Buildings;

/// <summary>The progress of some work.</summary>
public abstract class WorkProgress : Component
{
    public event Action<float>? ProgressChanged;

    public float Progress
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            ProgressChanged?.Invoke(value);
        }
    }
}
