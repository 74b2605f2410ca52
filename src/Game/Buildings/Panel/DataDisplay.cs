namespace Fenholt.Buildings;

/// <summary>Shows one value of a panel's element.</summary>
public abstract class DataDisplay : Component
{
    public string id { get; set; } = "";

    public abstract void displayData(object? data);
    public virtual void TurnOff() { }
    public virtual void TurnOn() { }
}
