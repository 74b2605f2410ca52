namespace Fenholt.Tests;

/// <summary>Listens to a night of fighting, as the player hears it.</summary>
public class NightSoundTests
{
    const int SamplesInFrame = 2 * AudioMixer.SampleRate / 60;

    [Fact]
    public void Nothing_clips_breaks_off_or_is_repeated_until_it_hurts()
    {
        using var game = new PlayedGame(day: 5);
        game.Run(1);
        game.GoToHour(TestRun.IsLong ? 16.5f : 18.5f);
        var (audio, buffer, seconds) = (game.World.Audio, new float[SamplesInFrame], 0f);
        var (heard, faults) = (new Dictionary<string, Run>(), new SortedSet<string>());
        var music = game.World.Scenes.Lasting.FindAll<AudioSource>().Single(static source => source.Group == SoundGroups.Music);
        var (tune, volume) = (music.Clip, music.Volume);
        audio.HasOutput = true;
        audio.Began += Hear;

        game.PlayUntil(() =>
        {
            seconds += 1 / 60f;
            audio.Mix(buffer);
            if (buffer.Max(MathF.Abs) > 0.95f) faults.Add($"clips at {seconds:0}");
            if (music.Clip != tune && volume > 0.1f) faults.Add($"{tune?.Name} breaks off");
            (tune, volume) = (music.Clip, music.IsPlaying ? music.Volume : 0);
            return game.IsIn(SceneNames.Meta);
        }, limit: TestRun.IsLong ? 400 : 40);

        Assert.True(heard.Count > 12, string.Join(", ", heard.Keys));
        Assert.True(faults.Count == 0, string.Join("\n", faults));

        void Hear(AudioClip clip)
        {
            var kind = clip.Name.TrimEnd("-0123456789".ToCharArray());
            var last = heard.GetValueOrDefault(kind);
            var run = heard[kind] = last.Take == clip.Name && seconds - last.Since < 10 ? last with { Length = last.Length + 1 } : new(clip.Name, 1, seconds);
            if (run.Length > 2) faults.Add($"{clip.Name} again and again");
        }
    }

    readonly record struct Run(string Take, int Length, float Since);
}
