/*
 * Holds references and counters that the level's components share, and passes volumes on to the
 * audio. The town hall's line serves as the base on both sides and as the line of retreat.
 */
using Fenholt.Buildings;
using Fenholt.Effects;
using Fenholt.Units;

namespace Fenholt.Level;

/// <summary>The registry of a level: the hero, the town hall and where the defended stretch ends.</summary>
public class GameManager : Component
{
    public DefenceLine townHallDefLine = null!;
    public Player player = null!;
    public CountStoreObject currentRecruitCount = new();
    public CountStoreObject maxRecruitCount = new();

    public Structures structures { get; } = new();
    public Player Player => player;
    public DefenceLine LastLeftBase => townHallDefLine;
    public DefenceLine LastRightBase => townHallDefLine;

    public DefenceLine? getRetreatDefenceLineFromPos(Vector3 position) => townHallDefLine;

    /// <summary>
    /// Sets the day sounds to the same volume, so a separate volume for them must be set after this
    /// call.
    /// </summary>
    public void SetGlobalOvervorldVolume(float volume)
    {
        World.Audio.SetVolume(SoundGroups.Overworld, volume);
        SetOvervorldDaySoundsVolume(volume);
    }

    public void SetOvervorldDaySoundsVolume(float volume) => World.Audio.SetVolume(SoundGroups.DaySounds, volume);

    public sealed class Structures
    {
        public TownSide leftSide { get; } = new();
        public TownSide rightSide { get; } = new();
    }

    public sealed class TownSide
    {
        /// <summary>
        /// A plain delegate property, not an event: assigning with = drops the handlers added
        /// before, so use += and -=.
        /// </summary>
        public Action<BuildingBarricade?>? onLastActiveBarricadeChanged { get; set; }
    }
}
