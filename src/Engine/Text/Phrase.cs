using System.Globalization;

namespace Fenholt.Engine;

/// <summary>
/// A text that can be shown in any language: an entry of the text table with the values for its gaps, a plain string, or
/// several of these in a row.
/// </summary>
public abstract record Phrase
{
    public static readonly Phrase Empty = "";

    static readonly Phrase?[] s_numbers = new Phrase?[1000];

    /// <summary>An entry of content/texts. The value for a gap may be a phrase itself.</summary>
    public static Phrase Of(string key, params (string Gap, object Value)[] values) => new Entry(key, values);

    /// <summary>The same in every language, such as a number.</summary>
    public static implicit operator Phrase(string text) => new Plain(text);

    /// <summary>Small numbers are cached, because a fight shows them again and again.</summary>
    public static Phrase Number(int value)
    {
        return (uint)value < s_numbers.Length ? s_numbers[value] ??= Make(value) : Make(value);

        static Phrase Make(int value) => value.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>Sets the phrase to use if no language has this entry.</summary>
    public Phrase Or(Phrase otherwise) => this is Entry entry ? entry with { Otherwise = otherwise } : this;

    public static Phrase operator +(Phrase left, Phrase right) => new Row(left, right);

    /// <summary>Whether it is the same in every language.</summary>
    public bool IsPlain => this is Plain;

    public abstract string In(Language language);

    public sealed override string ToString() => In(Language.None);

    sealed record Plain(string Text) : Phrase
    {
        public override string In(Language language) => Text;
    }

    sealed record Row(Phrase Left, Phrase Right) : Phrase
    {
        public override string In(Language language) => Left.In(language) + Right.In(language);
    }

    sealed record Entry(string Key, (string Gap, object Value)[] Values) : Phrase
    {
        public Phrase? Otherwise { get; init; }

        public override string In(Language language) => language.Say(Key, Values) ?? (language.Code.Length > 0 ? Otherwise?.In(language) : null) ?? Key;
        public bool Equals(Entry? other) =>
            other is not null && Key == other.Key && Otherwise == other.Otherwise && Values.AsSpan().SequenceEqual(other.Values);
        public override int GetHashCode() => HashCode.Combine(Key, Values.Length);
    }
}
