/*
 * Listens to the clips that the world's audio begins during real play. For the night of fighting
 * an Ear component joins the lasting scene, mixes the output itself in each frame and collects
 * Faults, which the test reads at the end, while Holds keeps the level from being lost. The other
 * test only records clip names.
 */
namespace Fenholt.Tests;

/// <summary>Checks the sounds of a night of fighting, as the player hears them.</summary>
public class NightSoundTests
{
    [Fact]
    public void A_night_has_no_clipped_interrupted_or_too_often_repeated_sounds()
    {
        using var game = new PlayedGame(day: 5);
        game.Run(1);
        game.GoToHour(TestRun.IsLong ? 16.5f : 18.5f);
        var ear = new Ear { music = game.World.Scenes.Lasting.FindAll<AudioSource>().Single(static source => source.Group == SoundGroups.Music) };
        game.World.Scenes.Lasting.Add(new SceneObject("Ear") { Components = { ear } });
        // Holds is called for its effect: it renews the protection at each check and returns true,
        // so play ends only outside the level or at the limit. IsInLevel comes first because Holds
        // needs a hero and a town hall.
        game.PlayUntil(() => !game.IsInLevel || !Holds(game.Scene), limit: TestRun.IsLong ? 600 : 70);
        // If hardly any sounds were heard, an absence of faults would prove nothing.
        Assert.True(ear.Kinds > 12, $"{ear.Kinds}");
        Assert.True(ear.Faults.Count == 0, string.Join("\n", ear.Faults));
    }

    [Fact]
    public void Drums_vary_their_sound_and_an_inactive_quest_plays_no_success_sound()
    {
        using var game = new PlayedGame(day: 3);
        game.Run(1);
        var heard = new List<string>();
        game.World.Audio.Began += clip => heard.Add(clip.Name);
        // This quest was not started, so its end must stay silent.
        game.Scene.Find<QuestSystem>()!.EndQuest(new QuestConfiguration("unasked", "Throw a grenade"));
        var drummer = game.Scene.Container.Create(Templates.Drummer, game.Scene.Find<Player>()!.Position).Require<DrummerObject>();
        for (var beat = 0; beat < 6; beat++)
        {
            drummer.DrumHit();
            game.Run(0.1f);
        }
        Assert.DoesNotContain("interface/quest-done", heard);
        var beats = heard.Where(static name => name.StartsWith("work/drum", StringComparison.Ordinal)).ToArray();
        Assert.True(beats.Length >= 6 && beats.Zip(beats.Skip(1)).All(static pair => pair.First != pair.Second), string.Join(" ", beats));
    }

    /// <summary>Prevents a defeat before the night is over.</summary>
    static bool Holds(Scene level)
    {
        level.Find<Player>()!.IsImmortal = true;
        level.Find<TownHallModule>()!.attachedToBuilding!.integrity.doHeal(20);
        return true;
    }

    /// <summary>Replaces the sound device.</summary>
    sealed class Ear : Component
    {
        const float Loud = 0.95f, Faint = 0.1f, SecondsApart = 10;
        const int MostAlike = 2;

        public required AudioSource music;

        readonly float[] _buffer = new float[2 * AudioMixer.SampleRate / 60];
        readonly Dictionary<string, Run> _heard = [];
        /// <summary>
        /// With _volume, the state of the music in the last frame, against which the current clip
        /// is compared.
        /// </summary>
        AudioClip? _tune;
        float _volume;

        public int Kinds => _heard.Count;
        public SortedSet<string> Faults { get; } = [];

        protected override void OnCreated()
        {
            World.Audio.HasOutput = true;
            World.Audio.Began += Hear;
        }

        protected override void OnLateFrame()
        {
            World.Audio.Mix(_buffer);
            if (_buffer.Max(MathF.Abs) > Loud) Faults.Add($"It clips at {World.Time.Real:0}");
            // The tune may change only if the last frame had it at 0.1 or less, or stopped.
            if (music.Clip != _tune && _volume > Faint) Faults.Add($"{_tune?.Name} breaks off for {music.Clip?.Name}");
            (_tune, _volume) = (music.Clip, music.IsPlaying ? music.Volume : 0);
        }

        void Hear(AudioClip clip)
        {
            // Takes of one sound differ in their final digits: "step-1" and "step-12" both become
            // "step".
            var (kind, now) = (clip.Name.TrimEnd("-0123456789".ToCharArray()), World.Time.Real);
            var last = _heard.GetValueOrDefault(kind);
            // Since keeps the start of the run, so the ten seconds do not slide: one take at 0, 4
            // and 8 gives length 3 and a fault, while at 0, 4 and 12 the last begins a new run.
            // Another take in between also starts anew. For a new kind the default has no Take and
            // so matches nothing.
            var run = _heard[kind] = last.Take == clip.Name && now - last.Since < SecondsApart
                ? last with { Length = last.Length + 1 }
                : new(clip.Name, 1, now);
            if (run.Length > MostAlike) Faults.Add($"{clip.Name} again and again");
        }

        readonly record struct Run(string Take, int Length, double Since);
    }
}
