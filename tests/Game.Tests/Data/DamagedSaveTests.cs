namespace Fenholt.Tests;

public class DamagedSaveTests
{
    [Fact, Trait("Category", "Slow")]
    public void No_single_value_of_a_save_or_of_its_copy_in_the_cloud_keeps_a_player_out()
    {
        var parts = System.Environment.ProcessorCount;
        var programs = Enumerable.Range(0, parts).Select(part => OwnProgram.Start("damage", $"{part}", $"{parts}")).ToArray();
        var outputs = programs.Select(static program => program.StandardOutput.ReadToEndAsync()).ToArray();
        Assert.All(outputs, static output => Assert.Matches("^[0-9]+ changes\\s*$", output.Result));
    }
}
