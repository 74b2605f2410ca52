namespace Fenholt.Engine;

/// <summary>Gives each name of a part, parameter or state a small number for the life of the program.</summary>
static class NameTable
{
    static readonly Dictionary<string, int> s_numbers = [];
    static readonly List<string> s_names = [];

    public static int NumberOf(string name)
    {
        lock (s_numbers)
        {
            if (s_numbers.TryGetValue(name, out var number)) return number;
            s_numbers[name] = s_names.Count;
            s_names.Add(name);
            return s_names.Count - 1;
        }
    }

    public static string NameOf(int number)
    {
        lock (s_numbers) return s_names[number];
    }
}
