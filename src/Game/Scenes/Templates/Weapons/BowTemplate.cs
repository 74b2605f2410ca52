/*
 * Hides the rig's own bowstring and draws a line through three points instead, each linked to a
 * named part of the rig.
 */
namespace Fenholt.Scenes;

/// <summary>The string of an archer's bow. It follows the hand that draws it.</summary>
static class BowTemplate
{
    const float HalfLength = 1, FromGrip = -0.21f;

    public static SceneObject String(Rig archer)
    {
        archer["bowstring"].Visible = false;
        // The order is the path of the line: upper end (-0.21, 1), nock (0, 0), lower end (-0.21,
        // -1). The nock must stay in the middle, or the string would not bend there.
        SceneObject[] points = [Point("tool-back", FromGrip, HalfLength), Point("nock", 0, 0), Point("tool-back", FromGrip, -HalfLength)];
        var line = new LineRenderer
        {
            StartWidth = 0.035f,
            EndWidth = 0.035f,
            Colors = new() { (0, Color.Hex("#dccaa4")) },
            Layer = archer.Layer,
            Order = archer.Order + 1,
        };
        return new("String")
        {
            Components = { line, new BowString { points = Array.ConvertAll(points, static point => point.Transform) } },
            Children = { points },
        };
    }

    static SceneObject Point(string part, float x, float y) => new(part) { Components = { new PartLink { Part = part, Point = new(x, y) } } };
}
