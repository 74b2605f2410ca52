using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.RegularExpressions;
using Jeffijoe.MessageFormat;
using Jeffijoe.MessageFormat.Formatting;

namespace Fenholt.Tests;

/// <summary>Compares the text tables with the code that uses them.</summary>
public partial class TextsTests
{
    static readonly string s_folder = Path.Combine(GameSetup.ShippedContent, "texts");
    static readonly LocalizationSettings s_languages = new(s_folder);
    static readonly Use[] s_uses = [.. Directory.EnumerateFiles(SourceFolder(), "*.cs", SearchOption.AllDirectories)
        .Where(static file => !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}")).SelectMany(UsesIn)];

    [Fact]
    public void Code_and_text_table_have_the_same_keys()
    {
        var keys = s_languages.English.Texts.Keys;
        Assert.Empty(s_uses.Where(use => !keys.Any(use.Means)).Select(static use => $"en.json lacks {use}"));
        Assert.Empty(keys.Where(static key => !s_uses.Any(use => use.Means(key)) && !IsMentioned(key)).Select(static key => $"nothing uses {key}"));
    }

    /// <summary>Without an entry, all languages would show the id.</summary>
    [Fact]
    public void Every_item_has_a_name_in_the_table() =>
        Assert.All(InventoryItems.All, static item => Assert.Contains($"item.{item.itemID}", s_languages.English.Texts));

    [Fact]
    public void Code_fills_every_placeholder_of_a_text() => Assert.Empty(
        from text in s_languages.English.Texts
        let gaps = GapsOf("en", text.Value).Where(static gap => !s_languages.English.Texts.ContainsKey($"key.{gap}")).ToHashSet()
        from use in s_uses
        where use.Means(text.Key) && !gaps.SetEquals(use.Gaps)
        select $"{use} fills {string.Join(", ", use.Gaps)}, but the text has {string.Join(", ", gaps)}");

    [Fact]
    public void No_language_has_texts_or_placeholders_that_English_lacks() => Assert.Empty(
        from locale in s_languages.AvailableLocales
        from text in locale.Language.Texts
        let english = s_languages.English.Texts.GetValueOrDefault(text.Key)
        where english is null || !GapsOf(locale.Language.Code, text.Value).SetEquals(GapsOf("en", english))
        select $"{locale.Name}: {text.Key}");

    /// <summary>Without a language, texts from the table show their keys. Other texts still show words.</summary>
    [Theory]
    [InlineData(SceneNames.Menu)]
    [InlineData(SceneNames.Meta)]
    [InlineData(SceneNames.Level)]
    public void Every_word_on_the_screen_comes_from_the_table(string scene)
    {
        using var page = new OpenPage(scene);
        page.World.Language = Language.None;
        page.Run(0.1f);
        Assert.Empty(
            from open in page.World.Scenes.Open.Append(page.World.Scenes.Lasting)
            from component in open.FindAll<Component>(includeInactive: true)
            // Interrupted dialogues start again, so their text can be incomplete.
            where component.Get<DialoguePlayer>() is null
            let text = component switch { Label label => label.Text, WorldText sign => sign.Text, _ => "" }
            let words = Keys().Replace(text, "")
            where Words().IsMatch(words)
            select words);
    }

    /// <summary>After a merge, two branches may have added the same key.</summary>
    [Fact]
    public void No_key_is_defined_twice()
    {
        foreach (var file in Directory.EnumerateFiles(s_folder, "*.json"))
        {
            using var texts = JsonDocument.Parse(File.ReadAllText(file), new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip });
            Assert.DoesNotContain(texts.RootElement.EnumerateObject().CountBy(static text => text.Name), static name => name.Value > 1);
        }
    }

    /// <summary>Texts contain names of keys, for example {walk}. Some of them depend on the player's device.</summary>
    static bool IsMentioned(string key) =>
        key.Split('.') is ["key", var name, ..] && s_languages.English.Texts.Values.Any(text => text.Contains($"{{{name}}}"))
        || key.Split('.') is [.. var usual, "gamepad" or "azerty"] && s_uses.Any(use => use.Means(string.Join('.', usual)));

    /// <summary>Asks the formatter for missing values, with several numbers for the plural forms.</summary>
    static HashSet<string> GapsOf(string language, string text)
    {
        var (formatter, gaps) = (new MessageFormatter(culture: CultureInfo.GetCultureInfo(language)), new HashSet<string>());
        foreach (var number in new object[] { 0, 1, 2, 5, 1.5 })
            while (MissingIn(number) is { } gap) gaps.Add(gap);
        return gaps;

        string? MissingIn(object number)
        {
            try { formatter.FormatMessage(text, gaps.ToDictionary(static gap => gap, _ => (object?)number)); }
            catch (VariableNotFoundException error) { return error.MissingVariable; }
            return null;
        }
    }

    /// <summary>Starts with the innermost phrase, so that each one gets only its own values.</summary>
    static IEnumerable<Use> UsesIn(string file)
    {
        for (var code = File.ReadAllText(file); ;)
        {
            if (UseOfText().Match(code) is not { Success: true } use)
            {
                Assert.False(code.Contains("Phrase.Of("), $"{file}: Phrase.Of needs the key as a literal, so that this test finds it");
                yield break;
            }
            code = code[..use.Index] + "phrase" + code[(use.Index + use.Length)..];
            yield return new Use(
                Path.GetFileName(file),
                use.Groups["key"].Value,
                [.. Gap().Matches(use.Groups["values"].Value).Select(static gap => gap.Groups[1].Value)]);
        }
    }

    static string SourceFolder([CallerFilePath] string here = "") => Path.GetFullPath(Path.Combine(here, "../../../src"));

    [GeneratedRegex("""Phrase\.Of\(\s*\$?"(?<key>[^"]+)"(?<values>(?:(?!Phrase\.Of\()[^()]|(?<open>\()|(?<-open>\)))*)(?(open)(?!))\)""")]
    private static partial Regex UseOfText();

    /// <summary>Keys of the table and of the keyboard, tags, and names of languages.</summary>
    [GeneratedRegex(@"<[^>]*>|\b[a-z][\w-]*(\.[\w-]+)+|Shift|Enter|English|Polski")]
    private static partial Regex Keys();

    [GeneratedRegex(@"\p{L}{3}")]
    private static partial Regex Words();

    [GeneratedRegex("""\(\s*"([\w-]+)"\s*,""")]
    private static partial Regex Gap();

    /// <param name="Key">Parts in braces are only known at run time, for example in "building.{id}".</param>
    sealed record Use(string File, string Key, string[] Gaps)
    {
        readonly Regex _key = new($"^{Regex.Replace(Regex.Escape(Key), @"\\\{.*?}", "[^.]+")}$");

        public bool Means(string key) => _key.IsMatch(key);
        public override string ToString() => $"{Key} ({File})";
    }
}
