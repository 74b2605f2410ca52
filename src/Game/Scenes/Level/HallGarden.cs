/*
 * Builds decoration around the town hall that starts hidden, and gives it to an enabler that
 * switches on flowers at the second game state and benches at the third.
 */
namespace Fenholt.Scenes;

/// <summary>Flowers and benches in front of the town hall. They appear when it is upgraded.</summary>
static class HallGarden
{
    public static SceneObject Build()
    {
        SceneObject[] flowers =
        [
            Thing("nature/flowers-1", -4.6f), Thing("nature/flowers-3", -3), Thing("nature/flowers-2", 2.4f),
            Thing("nature/flowers-1", 4.2f),
        ];
        SceneObject[] benches = [Thing("props/bench", -3.6f), Thing("props/bench", 3.2f)];
        return new SceneObject("Garden")
        {
            Components = { new SceneObjectsEnabler_OnNextGameState { onSecondGameState = [.. flowers], onThirdGameState = [.. benches] } },
            Children = { benches, flowers },
        };
    }

    /// <summary>
    /// Stays inactive until the enabler turns it on. The offset x counts from the hall, so -4.6 is
    /// to its left and 4.2 to its right.
    /// </summary>
    static SceneObject Thing(string figure, float x) => new(figure)
    {
        Active = false,
        Position = new(TownValues.Hall + x, Landscape.Ground, 0),
        Components = { new Rig { Figure = figure, Layer = SortingLayer.Ground, Order = -6, HasRim = true } },
    };
}
