/*
 * Places the animated title figure below the top edge of the screen, with a looping look given by
 * a single animator state.
 */
namespace Fenholt.Scenes;

/// <summary>The name of the game at the top of the screen, with a flickering flame.</summary>
static class GameTitle
{
    /// <summary>
    /// The other two measures are multiples of the scale, so the title stays in place when Size
    /// changes: 6.7 * 62 = 415.4 and 3.9 * 62 = 241.8.
    /// </summary>
    const float Size = 62, HalfWidth = 6.7f * Size, Height = 3.9f * Size;

    public static SceneObject Build() => new("Title")
    {
        Components = { new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -40), Size = Vector2.Zero } },
        Children =
        {
            new SceneObject("Letters")
            {
                // The parent is a point at the top middle, so this moves the figure's origin left
                // by half the width and down by the height.
                Position = new(-HalfWidth, -Height, 0),
                Scale = new(Size, Size, 1),
                Components =
                {
                    new Rig { Figure = "interface/title" },
                    new Animator { Controller = new() { States = { new AnimatorState("Flicker", FireClips.Flicker) } } },
                },
            },
        },
    };
}
