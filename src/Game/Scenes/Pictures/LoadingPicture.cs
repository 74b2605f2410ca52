using Fenholt.Engine;
using static Fenholt.Scenes.Landscape;
using static Fenholt.Scenes.Stage;

namespace Fenholt.Scenes;

/// <summary>While a scene loads: the hero by himself on the night road, in the light of his torch.</summary>
public static class LoadingPicture
{
    public static SceneObject Build() => new("LoadingPicture")
    {
        Children =
        {
            Night(60, moon: -3.4f),
            Landscape.Build(60, 60),
            Thing("nature/dead-tree-1", 50, order: -20), Thing("nature/pine-1", 53.5f, order: -20), Thing("nature/dead-tree-2", 69, order: -20),
            Thing("props/signpost", 64), Thing("nature/rocks-1", 55), Thing("props/fence-2", 71.5f),
            Actor("figures/hero", PigClips.HoldTorch, 60, Ground - 0.4f, 1.2f),
            Lamp(61, -2, 8),
        },
    };
}
