/*
 * Builds the oak grove: four trees from the start, two further ones that wait inactive, three
 * looks for the levels, a lamp and a pay point for upgrades. AcornTreeFarm is the centre that
 * holds references to these pieces, and the interaction zone points back to it. Level-ups reach
 * this code only as an event that blows leaves. Oak is public and makes a tree with acorns for any
 * caller, while Tree adds what the grove needs.
 */
namespace Fenholt.Scenes;

/// <summary>Young oaks behind a fence. Upgrades cost coins and work. They give more acorns until the end of the day.</summary>
public static class GroveTemplate
{
    /// <summary>
    /// SoldWithin is the distance from which the offer is seen, and its double, 8, is passed as the
    /// pay point's reach.
    /// </summary>
    const float HalfWidth = 6.3f, SignHeight = 7, SoldWithin = 4;
    const int Levels = 3;

    /// <summary>
    /// The first four stand 3.2 apart within the half width of 6.3. The further two, at 7.9, stand
    /// outside it and so outside the grove's collider.
    /// </summary>
    static readonly float[] s_trees = [-4.8f, -1.6f, 1.6f, 4.8f], s_furtherTrees = [-7.9f, 7.9f];
    /// <summary>
    /// Measured before the tree's scale applies: at size 1.25 the first acorn, at (-0.55, 2.15),
    /// hangs at about (-0.69, 2.69) from the tree's foot.
    /// </summary>
    static readonly Vector3[] s_acorns = [new(-0.55f, 2.15f, 0), new(0.5f, 2.4f, 0), new(0.05f, 1.85f, 0), new(-0.2f, 2.6f, 0), new(0.75f, 1.95f, 0)];
    static readonly AnimatorController s_wind = new() { States = { new AnimatorState("Wind", TreeClips.Wind) } };

    public static SceneObject Build()
    {
        var voice = new AudioManager();
        var (trees, further) = (Array.ConvertAll(s_trees, x => Tree(x, voice)), Array.ConvertAll(s_furtherTrees, x => Tree(x, voice)));
        // Inactive trees are still listed in the farm below, both among its trees and as
        // furtherTrees, so it can reach them later.
        foreach (var tree in further) tree.Active = false;
        var lamp = Town.LampPost(HalfWidth);
        lamp.Transform.LocalPosition = new(HalfWidth, 0, 0);
        // The search for the lamp's light includes inactive objects, so it is found even if it is
        // switched off when the grove is built.
        var farm = new AcornTreeFarm
        {
            trees = [.. trees.Concat(further).Select(static tree => tree.Require<ResourceTree>())],
            furtherTrees = [.. further.Select(static tree => tree.Require<ResourceTree>())],
            restartableBuildZonePool = Templates.GroveSite, _farmLight = lamp.GetBelow<TimedLight>(includeInactive: true),
        };
        var dust = Pieces.Burst("effects/particles/leaf", 30, 8);
        dust.Area = new(2 * HalfWidth, 1);
        // Level 1 lands at index 0, and so on up to level 3 at index 2.
        farm.visualLevels = [.. Enumerable.Range(1, Levels).Select(Look)];
        farm.buyFunc = PayPoint.Build("grove", Phrase.Of("pay.grove"), SignHeight, reach: 2 * SoldWithin, seenFrom: SoldWithin, goods: "upgrade");
        farm.buyFunc.hintBar = Hints.Paid();
        farm.onLevelUp.Bind(() => dust.Play());
        // Created after the farm because it needs the reference. Room for workers is counted from
        // the four first trees, so the further ones do not raise it here.
        farm.zone = new FarmInteractionZone { acornFarm = farm, maxRecruits = s_trees.Length, interactionPriority = 1 };
        return new SceneObject("Grove")
        {
            Layer = CollisionLayers.Zone,
            Components =
            {
                new BoxCollider { IsTrigger = true, Center = new(0, 1, 0), Size = new(2 * HalfWidth, 2, 1) }, farm, farm.zone,
                Pieces.Heard(voice), farm.buyFunc.hintBar,
            },
            Children =
            {
                farm.visualLevels,
                trees,
                further,
                lamp,
                farm.buyFunc.Object,
                PlaceSign.Build(Phrase.Of("place.grove"), Phrase.Of("place.grove.about"), width: 2 * HalfWidth),
                new SceneObject("Leaves") { Position = new(0, 1.5f, 0), Components = { dust } },
            },
        };
    }

    /// <summary>The building site for the next level.</summary>
    public static SceneObject Site() => ScaffoldTemplate.Site(2 * HalfWidth, seconds: 12, -2, 2);

    /// <summary>
    /// Only the first level starts active. A higher value of Levels needs a picture folder with the
    /// matching number.
    /// </summary>
    static SceneObject Look(int level) => new($"Level {level}")
    {
        Active = level == 1,
        Components =
        {
            new SpriteRenderer { Picture = $"buildings/acorn-grove-{level}/back", Layer = SortingLayer.Ground, Order = -12, HasRim = true },
            new SpriteRenderer { Picture = $"buildings/acorn-grove-{level}/whole", Layer = SortingLayer.Ground, Order = -8, HasRim = true },
        },
    };

    /// <summary>
    /// The stay point is added here and not in Oak, so oaks built elsewhere come without it.
    /// </summary>
    static SceneObject Tree(float x, AudioManager voice)
    {
        var tree = Oak("nature/oak-sapling", size: 1.25f, s_acorns, voice);
        tree.Transform.LocalPosition = new(x, 0, 0);
        tree.Add(new StayPoint());
        return tree;
    }

    /// <summary>A tree whose acorns grow and fall.</summary>
    /// <param name="figure">The tree's drawing. Its painted acorns are hidden.</param>
    public static SceneObject Oak(string figure, float size, Vector3[] acorns, AudioManager voice)
    {
        // Tree and acorns refer to each other, so the tree is created first, the acorns are given
        // it, and only then is its list filled from them. The same twigs become children, which
        // keeps the list and the visible acorns in step.
        var tree = new ResourceTree { resource = Templates.Acorn, audioManager = voice, acornDropSound = Sounds.Acorn };
        var twigs = Array.ConvertAll(acorns, place => Acorn(tree, place));
        tree._acornsOnTree = [.. twigs.Select(static twig => twig.Require<ResourceOnObject>())];
        return new SceneObject("Oak")
        {
            Scale = new(size, size, 1),
            Components =
            {
                tree, new Rig { Figure = figure, Layer = SortingLayer.Ground, Order = -10, HasRim = true, ["acorns"] = { Visible = false } },
                new Animator { Controller = s_wind },
            },
            Children = { twigs },
        };
    }

    /// <summary>
    /// Drawn at -9, one step in front of the tree's -10, in place of the acorns painted on the
    /// figure.
    /// </summary>
    static SceneObject Acorn(ResourceTree tree, Vector3 place) => new("Acorn")
    {
        Position = place,
        Components =
        {
            new ResourceOnObject { tree = tree },
            new SpriteRenderer { Picture = "props/pickup-acorn/whole", Layer = SortingLayer.Ground, Order = -9 },
        },
    };
}
