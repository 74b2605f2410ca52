namespace Fenholt.Data;

/// <summary>Converts the arguments of a unit's state to a single text and back, because saves store them that way.</summary>
public static class UnitStateArgs
{
    public static List<string> parseArgsToArr(string arguments) => [.. arguments.Split(' ')];

    public static string convertArrToOneStr(IReadOnlyList<string>? arguments) => string.Join(' ', arguments ?? []);
}
