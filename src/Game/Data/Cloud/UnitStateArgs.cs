namespace Fenholt.Data;

/// <summary>The arguments of a unit's state as the one text in which they are saved.</summary>
public static class UnitStateArgs
{
    public static List<string> parseArgsToArr(string arguments) => [.. arguments.Split(' ')];

    public static string convertArrToOneStr(IReadOnlyList<string>? arguments) => string.Join(' ', arguments ?? []);
}
