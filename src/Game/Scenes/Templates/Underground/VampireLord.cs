/*
 * Assembles the lord from a figure, a burst of smoke and three sounds, and hands them to one
 * DraculaAppearence that runs his visit. That component sits on the parent while the figure is its
 * child, so the figure can be switched off without taking the component, the smoke or the sounds
 * with it.
 */
namespace Fenholt.Scenes;

/// <summary>The lord of the vampires. He appears in a flash, speaks to the hero and disappears.</summary>
static class VampireLord
{
    /// <param name="errand">The quest that is done when he has left.</param>
    public static SceneObject Build(float x, ConversationLine[] words, QuestConfiguration errand)
    {
        var flash = Pieces.Burst("effects/particles/smoke", count: 24, strength: 5);
        (flash.Area, flash.Size, flash.StartColor, flash.Pull) = (new(3, 3), (0.9f, 2), Color.Hex("#7a2a50"), new(0, 2));
        var figure = new SceneObject("Figure")
        {
            Scale = new(1.15f, 1.15f, 1),
            Components =
            {
                new Rig { Figure = "figures/vampire+figures/vampire-lord", Layer = SortingLayer.Units, Order = 2, HasRim = true },
                new Animator { Controller = Stage.Still(VampireClips.Idle) },
            },
            Children =
            {
                new SceneObject("Light")
                {
                    Position = new(0, 2, 0),
                    Components = { new PointLight { Color = new(1.2f, 0.6f, 0.85f), OuterRadius = 7, Air = 0.2f } },
                },
            },
        };
        // Coming and going draw from the same pool, but separately, so the two clips may differ.
        var (comes, laughs, goes) = (Call(Sounds.BatDive), Call(Sounds.VampireLaugh), Call(Sounds.BatDive));
        return new("Lord")
        {
            Position = new(x, 0, 0),
            Components =
            {
                new DraculaAppearence
                {
                    // Each source is named here and also hung below as a child; one without the
                    // other would leave a sound that has no object or that nobody plays.
                    _vampireObject = figure, _appearParticles = flash, _draculaLines = words, _killVamipersQuest = errand,
                    _draculaAppearSound = comes, _draculaLaughSound = laughs, _draculaDisappearSound = goes,
                },
            },
            Children =
            {
                figure, new SceneObject("Flash") { Position = new(0, 2, 0), Components = { flash } },
                new SceneObject("Comes") { Components = { comes } },
                new SceneObject("Laughs") { Components = { laughs } },
                new SceneObject("Goes") { Components = { goes } },
            },
        };

        // The clip is drawn once, while building, and stays the same for each visit of this lord.
        static AudioSource Call(AudioPool sound) => new() { Clip = sound.RandomClip, Everywhere = true, Group = SoundGroups.Sounds };
    }
}
