namespace Fenholt.Scenes;

/// <summary>What a place is called and what it is good for, written over it for a hero who stands there.</summary>
static class PlaceSign
{
    const float Height = 4.3f, FightsWithin = 12;

    /// <param name="lines">For how many there is room in the purpose, which stands above the name.</param>
    public static (SceneObject Sign, WorldText Name, WorldText Purpose) Words(int lines)
    {
        var (name, purpose) = (new WorldText { Style = new() { Size = 0.62f }, Order = 5 }, new WorldText { Style = new() { Size = 0.4f, Width = 13 }, Order = 5 });
        return (
            new("Sign") { Components = { name }, Children = { new SceneObject("Purpose") { Position = new(0, 0.45f + 0.23f * lines, 0), Components = { purpose } } } },
            name, purpose);
    }

    /// <param name="width">Within which the hero reads it.</param>
    public static SceneObject Build(Phrase called, Phrase about, float width)
    {
        var (sign, name, purpose) = Words(lines: 2);
        (name.Phrase, purpose.Phrase, sign.Transform.LocalPosition) = (called, about, new(0, Height, 0));
        name.Color = purpose.Color = Color.White.WithAlpha(0);
        var (reader, fight) = (new LightWeightSpotRange { layers = [CollisionLayers.Player] }, new LightWeightSpotRange { layers = [CollisionLayers.Enemy] });
        return new("PlaceSign")
        {
            Components = { new UIShowInVicinity { playerSpot = reader, enemySpot = fight, textToHide = [name, purpose] } },
            Children = { sign, Pieces.Range("Reader", reader, width, height: 4), Pieces.Range("Fight", fight, 2 * FightsWithin, height: 4) },
        };
    }
}
