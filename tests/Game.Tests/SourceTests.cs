using System.Runtime.CompilerServices;

namespace Fenholt.Tests;

public class SourceTests
{
    const int Longest = 160;

    /// <summary>A text that stands alone on its line may be longer, so that a search finds it.</summary>
    [Fact]
    public void Every_line_fits_beside_another_window()
    {
        var root = Path.GetFullPath(Path.Combine(Here(), "../.."));
        string[] faults =
        [
            .. from folder in (string[])["src", "tests", "tools"]
               from file in Directory.EnumerateFiles(Path.Combine(root, folder), "*.cs", SearchOption.AllDirectories)
               let name = Path.GetRelativePath(root, file).Replace('\\', '/')
               where !name.Contains("/obj/") && !name.Contains("/bin/")
               from line in File.ReadLines(file).Index()
               where line.Item.Length > Longest && line.Item.TrimStart(' ', '$')[0] != '"'
               select $"{name}:{line.Index + 1} has {line.Item.Length} letters",
        ];
        Assert.True(faults.Length == 0, string.Join("\n", faults));
    }

    static string Here([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
