namespace Fenholt.Buildings;

/// <summary>Shows the one of its objects that belongs to a name.</summary>
public sealed class ObjectDisplay : DataDisplay
{
    public Dictionary<string, SceneObject> objects = [];

    public override void displayData(object? data)
    {
        foreach (var (name, shown) in objects) shown.SetActive(name.Equals(data));
    }
}
