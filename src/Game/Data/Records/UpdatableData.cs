namespace Fenholt.Data;

/// <summary>A record that an accessor can change.</summary>
public abstract class UpdatableData
{
    public bool isUpdated;
}
