namespace Fenholt.Scenes;

/// <summary>The name and purpose of a place, shown while the hero is there.</summary>
static class PlaceSign
{
    const float FightsWithin = 12, HalfName = 2.5f, HalfLetter = 0.4f;

    /// <param name="width">Width of the area in which the hero can read it.</param>
    /// <param name="height">Height of the name above the ground.</param>
    public static SceneObject Build(Phrase called, Phrase about, float width, float height = 4.5f)
    {
        var name = new WorldText { Phrase = called, Style = new() { Size = 0.62f }, Order = 5, Color = Color.White.WithAlpha(0) };
        var (reader, fight) = (new LightWeightSpotRange { layers = [CollisionLayers.Player] }, new LightWeightSpotRange { layers = [CollisionLayers.Enemy] });
        return new("PlaceSign")
        {
            Components =
            {
                new UIShowInVicinity { playerSpot = reader, enemySpot = fight, textToHide = [name] },
                new PurposeTeller { playerSpot = reader, enemySpot = fight, purpose = about },
            },
            Children =
            {
                new SceneObject("Name")
                {
                    Position = new(0, height, 0),
                    Components = { name, new OverlapGuard { placeName = name, left = HalfName, right = HalfName, above = HalfLetter, below = HalfLetter } },
                },
                Pieces.Range("Reader", reader, width, height: 4), Pieces.Range("Fight", fight, 2 * FightsWithin, height: 4),
            },
        };
    }
}
