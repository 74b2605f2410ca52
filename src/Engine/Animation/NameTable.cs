using System.Collections.Concurrent;

namespace Fenholt.Engine;

/// <summary>Gives names of parts, parameters and states small numbers that can index an array.</summary>
static class NameTable
{
    static readonly ConcurrentDictionary<string, int> s_numbers = new();
    static readonly List<string> s_names = [];

    public static int NumberOf(string name) => s_numbers.GetOrAdd(name, static name =>
    {
        lock (s_names)
        {
            s_names.Add(name);
            return s_names.Count - 1;
        }
    });

    public static string NameOf(int number)
    {
        lock (s_names) return s_names[number];
    }
}
