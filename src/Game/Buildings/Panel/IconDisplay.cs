namespace Fenholt.Buildings;

/// <summary>Shows the picture that belongs to a name.</summary>
public sealed class IconDisplay : DataDisplay
{
    public List<Icon> awailableIcons = [];
    public required SpriteRenderer iconRenderer;

    public override void displayData(object? data)
    {
        if (data is not (string or Enum))
            throw new ArgumentException($"Unhandled data type \"{data?.GetType().Name}\" passed to IconDisplay. This data will not be displayed");
        var found = awailableIcons.Find(icon => icon._iconID == data.ToString());
        iconRenderer.Picture = found?._sprite ?? throw new ArgumentException($"Icon \"{data}\" not found in IconDisplay hierarchy");
    }

    /// <param name="_sprite">The name of a picture in the art library.</param>
    public sealed record Icon(string _iconID, string _sprite);
}
