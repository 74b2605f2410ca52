/*
 * Checks the repository's own text: the length of code lines, and whether the methods that the
 * architecture guide names occur in the files given for them. Both tests find the root from the
 * path that the compiler stores through Here, so the sources must still lie where they were
 * compiled.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Fenholt.Tests;

public partial class SourceTests
{
    const int Longest = 160;

    /// <summary>A string alone on its line may be longer, so that it can be found by a search.</summary>
    [Fact]
    public void Lines_of_code_are_not_too_long()
    {
        var root = Path.GetFullPath(Path.Combine(Here(), "../.."));
        // The length is compared first, so an empty line never reaches the index [0]. Index counts
        // from 0, hence the + 1 in the message.
        string[] faults =
        [
            .. from folder in (string[])["src", "tests", "tools"]
               from file in Directory.EnumerateFiles(Path.Combine(root, folder), "*.cs", SearchOption.AllDirectories)
               let name = Path.GetRelativePath(root, file).Replace('\\', '/')
               where !name.Contains("/obj/") && !name.Contains("/bin/")
               from line in File.ReadLines(file).Index()
               where line.Item.Length > Longest && line.Item.TrimStart(' ', '$')[0] != '"'
               select $"{name}:{line.Index + 1} has {line.Item.Length} characters",
        ];
        Assert.True(faults.Length == 0, string.Join("\n", faults));
    }

    /// <summary>New developers follow the guide line by line.</summary>
    [Fact]
    public void Files_and_methods_named_in_the_guide_exist()
    {
        var root = Path.GetFullPath(Path.Combine(Here(), "../.."));
        var steps = Step().Matches(File.ReadAllText(Path.Combine(root, "docs/architecture.md"))).ToArray();
        // Without this, a changed table format would give no matches, and Assert.All accepts an
        // empty list.
        Assert.True(steps.Length > 10);
        Assert.All(steps, step => Assert.All(step.Groups["file"].Captures, file =>
            Assert.Matches($@"\b{step.Groups["method"]}\(", File.ReadAllText(Path.Combine(root, "src/Game", file.Value)))));
    }

    /// <summary>
    /// A row that lists A/B.cs and C/D.cs in its first cell and Run in its second gives two
    /// captures of file and one method, which must then occur in both files.
    /// </summary>
    [GeneratedRegex(@"(?m)^\| (?:`(?<file>\w+/[\w./]+\.cs)`(?:, )?)+ \| `(?<method>\w+)")]
    private static partial Regex Step();

    static string Here([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
