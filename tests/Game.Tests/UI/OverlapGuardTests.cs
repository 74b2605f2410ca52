/*
 * Checks which of several overlapping texts stays visible when OverlapGuard compares their ranges
 * in the world. A range reaches from the position minus left to the position plus right. The check
 * is made twice, before and after objects change their activity.
 */
namespace Fenholt.Tests;

public class OverlapGuardTests
{
    [Fact]
    public void Overlapping_texts_are_hidden_by_priority()
    {
        var (first, later, far) = (Words(0), Words(2), Words(20));
        var buttons = new SceneObject("Buttons") { Active = false, Position = new(4, 0, 0), Components = { new OverlapGuard { left = 2, right = 2 } } };
        var name = new WorldText();
        var place = new SceneObject("Place") { Position = new(19, 0, 0), Components = { name, new OverlapGuard { placeName = name, left = 2, right = 2 } } };
        using var world = TestLevel.With(first.Object, later.Object, far.Object, place, buttons);
        world.Run(0.1f);
        // The first words cover -1 to 1.5 and the later ones 1 to 3.5, so the first give way. The
        // name covers 17 to 21 and gives way to the far words at 19 to 21.5.
        Assert.Equal((false, true, true, false), (first.Enabled, later.Enabled, far.Enabled, name.Enabled));

        far.Object.SetActive(false);
        buttons.SetActive(true);
        world.Run(0.1f);
        // The buttons cover 2 to 6 and hide the later words. As these no longer count, the first
        // words return, and so does the name once the far words are inactive.
        Assert.Equal((true, false, true), (first.Enabled, later.Enabled, name.Enabled));
    }

    static Canvas Words(float x)
    {
        var canvas = new Canvas { InWorld = true };
        _ = new SceneObject("Words") { Position = new(x, 0, 0), Components = { canvas, new OverlapGuard { canvas = canvas, left = 1, right = 1.5f } } };
        return canvas;
    }
}
