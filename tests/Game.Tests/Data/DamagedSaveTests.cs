namespace Fenholt.Tests;

public class DamagedSaveTests
{
    [Fact, Trait("Category", "Slow")]
    public void The_game_starts_with_any_single_value_damaged()
    {
        var parts = System.Environment.ProcessorCount;
        var programs = Enumerable.Range(0, parts).Select(part => OwnProgram.Start("damage", $"{part}", $"{parts}")).ToArray();
        var outputs = programs.Select(static program => program.StandardOutput.ReadToEndAsync()).ToArray();
        Assert.All(outputs, static output => Assert.Matches("^[0-9]+ changes\\s*$", output.Result));
    }
}
