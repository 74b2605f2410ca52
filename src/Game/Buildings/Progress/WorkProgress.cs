namespace Fenholt.Buildings;

/// <summary>How far some work has come.</summary>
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
