/*
 * Builds the crypt with a single Animator on its root, which moves the rig's "door" part. The
 * trigger Shake plays a blow and the switch Broken plays the fall. The blow's clip raises "crack",
 * and the local function Crack answers it by revealing the two painted cracks one after the other.
 * Dust and sign are given to the Crypt component and also added as children, so both uses refer to
 * the same objects.
 */
namespace Fenholt.Scenes;

/// <summary>A stone building with an iron door. The caller connects the door to a room.</summary>
public static class CryptTemplate
{
    /// <summary>
    /// The swings shrink from 9 to 2 and end at rest, and "crack" comes at 0.02 so that the crack
    /// appears with the impact.
    /// </summary>
    static readonly Clip s_blow = new("Blow", 0.5, loops: false)
    {
        { "door", (0, 0, 0, 0), (0.08, 0, 9, -3), (0.2, 0, -8, 2), (0.35, 0, 6, -1), (0.55, 0, -4, 0), (0.75, 0, 2, 0), (1, 0, 0, 0) },
        { 0.02, "crack" },
    };

    /// <summary>The door falls inwards.</summary>
    static readonly Clip s_fall = new("Fall", 0.7, loops: false)
    {
        { "door", (0, 0, 0, 0, 1), (0.15, 2, 4, -4, 1), (0.7, 0, 0, 0, 0.12), (0.8, 0, 0, 0, 0.2), (0.95, 0, 0, 0, 0.08), (1, 0, 0, 0, 0) },
    };

    /// <summary>
    /// Blow may restart itself, so a quick second hit plays the clip, and its "crack", again. Fall
    /// has no way out: once Broken has led there, the door stays down.
    /// </summary>
    static readonly AnimatorController s_door = new()
    {
        Bools = ["Broken"],
        Triggers = ["Shake"],
        States =
        {
            new AnimatorState("Shut").To("Fall", "Broken", fade: 0).To("Blow", "Shake", fade: 0),
            new AnimatorState("Blow", s_blow).To("Fall", "Broken").To("Blow", "Shake", fade: 0.05f).Then("Shut"),
            new AnimatorState("Fall", s_fall),
        },
    };

    public static SceneObject Build()
    {
        var rig = new Rig { Figure = "buildings/crypt", Layer = SortingLayer.Ground, Order = -10, HasRim = true };
        var (first, second) = (rig["crack-1"], rig["crack-2"]);
        // Both cracks are hidden here because Crack reads their visibility to count the blows.
        first.Visible = second.Visible = false;
        var dust = DustTemplates.Cloud(14, (0.8f, 1.8f), new(2, 2));
        var sign = PlaceSign.Build(Phrase.Of("place.crypt"), Phrase.Of("place.crypt.about"), width: 8);
        return new SceneObject("Crypt")
        {
            Layer = CollisionLayers.Zone,
            Components =
            {
                new Crypt { doorbreakfx = dust, signs = { sign } }, Pieces.Ground(2),
                rig, new Animator { Controller = s_door, Events = { { "crack", Crack } } },
            },
            Children =
            {
                sign, new SceneObject("Dust") { Position = new(0, 1, 0), Components = { dust } },
                new SceneObject("Door")
                {
                    Layer = CollisionLayers.Zone,
                    Components =
                    {
                        Pieces.Ground(4),
                        new CryptInteractionZone { maxRecruits = 1, interactionPriority = 6 },
                    },
                    Children = { Pieces.Place(-1.3f) },
                },
            },
        };

        // The first blow shows crack-1, the second adds crack-2, and later ones change nothing.
        // The test must come before first is shown, or one blow would reveal both.
        void Crack()
        {
            if (first.Visible == true) second.Visible = true;
            first.Visible = true;
        }
    }
}
