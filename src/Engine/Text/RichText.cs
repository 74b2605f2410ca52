/*
 * Turns marked-up text into a flat list of letters and pictures that each carry their own size and
 * colour. Read walks the text once and hands whatever stands between "<" and the next ">" to
 * TryTag. A recognised tag changes the style stacks or adds a picture, and an unrecognised one is
 * read on as ordinary letters. Each item takes its style from the tops of the stacks at that
 * moment.
 */
using System.Globalization;
using System.Text;

namespace Fenholt.Engine;

/// <summary>A letter or a picture in a text, with the style from the tags around it.</summary>
readonly record struct TextItem(Rune Letter, string? Picture, float Size, Color? Color);

/// <summary>Reads the tags for colour, size and pictures. Everything else stays text, even a single "&gt;".</summary>
static class RichText
{
    static readonly Dictionary<string, Color> s_colors = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = Color.White,
        ["black"] = Color.Hex("#2a1a30"),
        ["red"] = Color.Hex("#d8433f"),
        ["green"] = Color.Hex("#3f7f22"),
        ["blue"] = Color.Hex("#46709f"),
        ["yellow"] = Color.Hex("#eeb344"),
        ["orange"] = Color.Hex("#e0812f"),
        ["purple"] = Color.Hex("#8d5cb0"),
        ["grey"] = Color.Hex("#918f97"),
        ["gray"] = Color.Hex("#918f97"),
    };

    public static void Read(string text, float size, List<TextItem> items)
    {
        items.Clear();
        // The bottom entries are the style outside all tags. A null colour means that the letter
        // has none of its own.
        var colors = new Stack<Color?>([null]);
        var sizes = new Stack<float>([size]);
        for (var at = 0; at < text.Length;)
        {
            if (text[at] == '<' && text.IndexOf('>', at) is > 0 and var end && TryTag(text.AsSpan(at + 1, end - at - 1)))
            {
                at = end + 1;
                continue;
            }
            // A carriage return is dropped, so "\r\n" gives one line break. Half a surrogate pair
            // does not decode and is skipped too, but length still moves the loop on.
            if (Rune.DecodeFromUtf16(text.AsSpan(at), out var letter, out var length) == System.Buffers.OperationStatus.Done && letter.Value != '\r')
                items.Add(new TextItem(letter, null, sizes.Peek(), colors.Peek()));
            at += length;
        }

        bool TryTag(ReadOnlySpan<char> tag)
        {
            switch (tag)
            {
                case "b" or "/b" or "i" or "/i":
                    return true;
                case "/color":
                    // A surplus closing tag is swallowed but must not pop the bottom entry,
                    // because Peek needs one.
                    if (colors.Count > 1) colors.Pop();
                    return true;
                case "/size":
                    if (sizes.Count > 1) sizes.Pop();
                    return true;
            }
            if (tag.StartsWith("color=") && TryColor(tag[6..], out var color)) colors.Push(color);
            else if (tag.StartsWith("size=") && TrySize(tag[5..], size, out var wanted)) sizes.Push(wanted);
            else if (tag.StartsWith("sprite name=")) items.Add(new TextItem(default, tag[12..].Trim('"').ToString(), sizes.Peek(), null));
            else return false;
            return true;
        }
    }

    static bool TryColor(ReadOnlySpan<char> name, out Color color)
    {
        name = name.Trim('"');
        return Color.TryHex(name, out color) || s_colors.TryGetValue(name.ToString(), out color);
    }

    static bool TrySize(ReadOnlySpan<char> value, float size, out float wanted)
    {
        var isShare = value.EndsWith("%");
        var number = isShare ? value[..^1] : value;
        if (!float.TryParse(number, NumberStyles.Float, CultureInfo.InvariantCulture, out wanted)) return false;
        // A share refers to the size given to Read, not to the enclosing tag: with 26, "150%"
        // gives 39, even inside another size tag.
        if (isShare) wanted *= size / 100;
        return true;
    }
}
