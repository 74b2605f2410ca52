/*
 * Checks the shipped sounds by playing them through the mixer and by comparing the files with the
 * fields of Sounds and the source code that uses them. The tests of loudness and of loops get
 * their samples from Hear, which plays one clip in a new world. The tests share one library, from
 * which Hear takes its clips.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Fenholt.Tests;

public class SoundFilesTests
{
    static readonly AudioLibrary s_library = Sounds.Files;

    [Fact]
    public async Task Every_sound_is_audible_and_does_not_clip()
    {
        var names = s_library.Files.Names("", ".ogg").ToArray();
        Assert.NotEmpty(names);
        foreach (var name in names)
        {
            var heard = await Hear(name, from: 0, seconds: 3);
            // The peak is the largest absolute sample in the first 3 s, during which shorter clips
            // repeat. A peak of 0.004 is too quiet, and one of 0.74 already too loud.
            Assert.True(heard.Max(MathF.Abs) is > 0.005f and < 0.74f, $"{name} reaches {heard.Max(MathF.Abs)}");
        }
    }

    [Fact]
    public void Every_sound_file_is_used()
    {
        var fields = typeof(Sounds).GetFields(BindingFlags.Public | BindingFlags.Static);
        var code = string.Concat(Directory.EnumerateFiles(SourceFolder(), "*.cs", SearchOption.AllDirectories)
            .Where(static file => !file.EndsWith("Sounds.cs", StringComparison.Ordinal))
            .Select(File.ReadAllText));
        // The word boundary at the end keeps a use of Sounds.HitWood from counting as a use of
        // Sounds.Hit.
        Assert.DoesNotContain(fields, field => !Regex.IsMatch(code, $@"\bSounds\.{field.Name}\b"));

        var named = fields.SelectMany(static field => field.GetValue(null) switch
        {
            AudioClip clip => [clip.Name],
            AudioPool pool => pool.clipsPool.Select(static clip => clip!.Name),
            SoundProvider sounds => sounds.Clips.Select(static sound => sound.Clip.Name),
            _ => [],
        }).ToHashSet();
        // Fails for a file without a field as well as for a field without a file. The order counts
        // too, so Names has to return ordinal order.
        Assert.Equal(s_library.Files.Names("", ".ogg"), named.Order(StringComparer.Ordinal));
        // An empty pool or provider adds no names above, so the comparison cannot notice it.
        Assert.DoesNotContain(fields, static field => field.GetValue(null) is AudioPool { ClipCount: 0 } or SoundProvider { Clips.Count: 0 });
    }

    static string SourceFolder([CallerFilePath] string file = "") => Path.Combine(Path.GetDirectoryName(file)!, "..", "..", "src");

    [Fact]
    public async Task Sounds_of_a_level_can_be_decoded_in_advance()
    {
        await Sounds.Load();
        Assert.True(Sounds.Grenade.Clip(0)!.Load().IsCompleted);
    }

    [Theory]
    [InlineData("music/day")]
    [InlineData("music/night")]
    [InlineData("music/menu")]
    [InlineData("music/battle")]
    [InlineData("music/blood-moon")]
    [InlineData("ambience/day")]
    [InlineData("ambience/night")]
    [InlineData("ambience/cave")]
    [InlineData("ambience/torch")]
    [InlineData("ambience/fire")]
    [InlineData("ambience/flamethrower")]
    public async Task Loops_have_no_jump_between_end_and_start(string name)
    {
        // The seam lies in the middle of these 0.2 s. At 48,000 frames per second it follows 4800
        // of 9600 frames, so steps[4799] leads across it.
        var around = await Hear(name, from: s_library.Clip(name).Length - 0.1f, seconds: 0.2f);
        // A frame has two samples, so i * 2 stays within the first channel.
        var steps = Enumerable.Range(1, around.Length / 2 - 1).Select(i => MathF.Abs(around[i * 2] - around[i * 2 - 2])).ToArray();
        // The 98th percentile is the measure, so that a few steep steps, such as a jump at the
        // seam, do not raise the limit.
        var usual = steps.Order().ElementAt(steps.Length * 98 / 100);
        Assert.InRange(steps[4790..4810].Max(), 0, 1.2f * usual);
    }

    static async Task<float[]> Hear(string name, float from, float seconds)
    {
        var clip = s_library.Clip(name);
        await clip.Load();
        using var world = new World(new WorldOptions());
        var source = new AudioSource { Clip = clip, Loop = true, Everywhere = true };
        world.Scenes.Lasting.Add(new SceneObject { Components = { source } });
        source.Play();
        world.Audio.HasOutput = true;
        world.Step(0);
        // Mixing into a discarded array moves playback forward. Rounding before doubling skips
        // whole frames, so the channels keep their places.
        world.Audio.Mix(new float[(int)MathF.Round(from * AudioMixer.SampleRate) * 2]);
        var heard = new float[(int)(seconds * AudioMixer.SampleRate) * 2];
        world.Audio.Mix(heard);
        return heard;
    }
}
