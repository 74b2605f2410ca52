/*
 * Builds a cocoon that sleeps until its spot range finds a target and then tears open for good.
 * The idle state leads to the torn state, and the animation's "burst" event calls SpawnSpiders, so
 * the clip sets the moment of hatching. Two looks, whole and torn, name the parts of the figure
 * that belong to each condition. The public methods differ only in the template of the young.
 */
namespace Fenholt.Scenes;

/// <summary>Hangs in the woods and opens when the hero or a pig comes near.</summary>
public static class CocoonTemplate
{
    /// <summary>
    /// Offsets to the left and right of the cocoon, with one spawn point for each entry.
    /// </summary>
    static readonly float[] s_young = [-1.4f, -0.7f, 0, 0.7f, 1.4f];

    static readonly AnimatorController s_moves = new()
    {
        Triggers = ["Tear"],
        States =
        {
            new AnimatorState("Sleep", CocoonClips.Sleep).To("Tear", "Tear"),
            new AnimatorState("Tear", CocoonClips.Tear) { IsFinal = true },
        },
    };

    public static SceneObject Build() => Build(Templates.MiniSpider);
    public static SceneObject OfRoom() => Build(Templates.RoomMiniSpider);

    static SceneObject Build(Template young)
    {
        var spot = new LightWeightSpotRange();
        var rig = new Rig { Figure = "props/cocoon", Layer = SortingLayer.Ground, Order = -4, HasRim = true };
        // The torn parts start hidden, to match the torn look, which starts inactive below.
        rig["inside"].Visible = rig["open"].Visible = false;
        var slime = Pieces.Burst("effects/particles/drop", count: 18, strength: 8);
        slime.StartColor = Color.Hex("#d6cbdc");
        var ears = new AudioManager();

        // These objects are used twice: as children, so that they move with the cocoon, and
        // through their transforms as spawn points.
        SceneObject[] places = [.. s_young.Select(static x => new SceneObject("Young") { Position = new(x, 0, 0) })];
        var animator = new Animator { Controller = s_moves };
        var cocoon = new SpiderCocoon
        {
            _healthyCocoonAnimator = animator, _miniSpiderPrefab = young, _audioMag = ears, _burstAudio = Sounds.Brood, _burstVFX = slime,
            _spawnPoints = [.. places.Select(static place => place.Transform)],
        };
        animator.Events.Add("stir", () => ears.PlayAudio(Sounds.Spider));
        animator.Events.Add("burst", cocoon.SpawnSpiders);

        var (whole, torn) = (Look("whole", "glow-inside"), Look("inside", "open"));
        torn.Active = false;
        // Created before the idle state, which needs it as its target. It has no link back, just
        // as Tear is final in the animator.
        var end = new CocoonTornedState { stateID = "torn", _liveCocoon = whole, _tornedCocoon = torn };
        var idle = new CocoonIdleState { stateID = "idle", _tornedState = end, _spiderCocoon = cocoon, _spot = spot };
        var mind = Pieces.Mind(idle, end);
        return new SceneObject("Cocoon")
        {
            Children =
            {
                places,
                new SceneObject("Figure") { Components = { rig, animator }, Children = { whole, torn } },
                new SceneObject("Voice") { Position = new(0, 1.2f, 0), Components = { Pieces.Heard(ears), slime, cocoon } },
                new SceneObject("Mind") { Components = { mind, mind.allPossibleStates } },
                Pieces.EnemyRange("Spot", spot, width: 9, height: 4),
            },
        };
    }

    static SceneObject Look(params string[] parts) => new(parts[0]) { Components = { new ShownParts { parts = parts } } };
}
