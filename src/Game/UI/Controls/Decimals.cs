using System.Globalization;

namespace Fenholt.UI;

public static class Decimals
{
    /// <summary>The number with the decimal sign of the player's language.</summary>
    public static Phrase Write(float value, string format = "0.##") => value.ToString(format, CultureInfo.InvariantCulture).Split('.') switch
    {
        [var whole, var part] => Phrase.Of("number.decimal", ("whole", whole), ("part", part)),
        var whole => whole[0],
    };
}
