/*
 * Checks that a Phrase, which is a key with values, turns into the right text for a Language. The
 * constructor writes two small language files into a temporary folder, with English as the
 * fallback of Polish, and Dispose deletes the folder after each test.
 */
namespace Fenholt.Engine.Tests;

public class PhraseTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    readonly Language _english, _polish;

    public PhraseTests()
    {
        // The comment and the trailing comma are part of the test data, so the reader has to
        // accept both. The entry "broken" lacks its last brace on purpose.
        _english = Write("en", """
            {
              // The elder's harvest.
              "bag.acorns": "{count, plural, one {# acorn} other {# acorns}} for {name}",
              "name.elder": "the elder",
              "only": "only here",
              "broken": "{count, plural, one {# acorn}",
              "forms": "{count, plural, one {# acorn} other {# acorns}}",
              "key.walk": "A and D",
              "key.walk.gamepad": "the left stick",
              "lesson.walk": "Walk with {walk}, {name}",
            }
            """, null);
        _polish = Write("pl", """
            { "bag.acorns": "{count, plural, one {# żołądź} few {# żołędzie} many {# żołędzi} other {# żołędzia}} dla {name}", "name.elder": "starosty" }
            """, _english);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// Polish takes "few" for 3 and 22 but "many" for 5, where English has one form for all three.
    /// The name is itself a phrase and is translated along with the text.
    /// </summary>
    [Theory]
    [InlineData(1, "1 acorn for the elder", "1 żołądź dla starosty")]
    [InlineData(3, "3 acorns for the elder", "3 żołędzie dla starosty")]
    [InlineData(5, "5 acorns for the elder", "5 żołędzi dla starosty")]
    [InlineData(22, "22 acorns for the elder", "22 żołędzie dla starosty")]
    public void A_text_uses_the_plural_forms_of_its_language(int count, string english, string polish)
    {
        var phrase = Phrase.Of("bag.acorns", ("count", count), ("name", Phrase.Of("name.elder")));
        Assert.Equal((english, polish), (phrase.In(_english), phrase.In(_polish)));
    }

    [Fact]
    public void Texts_on_the_screen_change_with_the_language()
    {
        var (label, sign) = (new Label { Phrase = "<b>" + Phrase.Of("name.elder") + "</b>" }, new WorldText { Phrase = Phrase.Of("name.elder") });
        var world = TestWorld.With(new SceneObject { Components = { new Canvas(), label } }, new SceneObject { Components = { sign } });
        world.Language = _english;
        // No step runs in between, so setting the language must update the texts directly.
        Assert.Equal(("<b>the elder</b>", "the elder"), (label.Text, sign.Text));
        world.Language = _polish;
        Assert.Equal(("<b>starosty</b>", "starosty"), (label.Text, sign.Text));
        label.Text = "7";
        Assert.Equal("7", label.Text);
        foreach (var name in new[] { "Bow", "Axe" })
        {
            // The key is missing everywhere, so the fallback is shown. The second round differs
            // only in that fallback, and the label still has to change.
            label.Phrase = Phrase.Of("item.unnamed").Or(name);
            Assert.Equal(name, label.Text);
        }
    }

    [Fact]
    public void Texts_name_the_keys_of_the_device_in_use()
    {
        var phrase = Phrase.Of("lesson.walk", ("name", "Bo"));
        // There is no "key.walk.azerty", so the plain key is used. No value is given for {walk},
        // which is filled from "key.walk".
        Assert.Equal("Walk with A and D, Bo", phrase.In(_english.On("azerty")));
        Assert.Equal("Walk with the left stick, Bo", phrase.In(_polish.On("gamepad")));
        var keys = Phrase.Of("key.walk");
        // An empty device name leads back to the plain key.
        Assert.Equal(("the left stick", "A and D"), (keys.In(_english.On("gamepad")), keys.In(_english.On("gamepad").On(""))));
    }

    [Fact]
    public void Missing_texts_come_from_the_other_language_and_missing_values_do_not_fail()
    {
        Assert.Equal("only here", Phrase.Of("only").In(_polish));
        Assert.Equal("no.such-key", Phrase.Of("no.such-key").In(_polish));
        Assert.Contains("{name}", Phrase.Of("bag.acorns", ("count", 1)).In(_english));
        Assert.Contains("acorn", Phrase.Of("broken", ("count", 1)).In(_english));
        // A word where the plural needs a number must still give a text.
        Assert.Contains("acorn", Phrase.Of("forms", ("count", "many")).In(_english));
    }

    Language Write(string code, string texts, Language? otherwise)
    {
        var file = Path.Combine(_folder, code);
        File.WriteAllText(file, texts);
        return new Language(code, file, otherwise);
    }
}
