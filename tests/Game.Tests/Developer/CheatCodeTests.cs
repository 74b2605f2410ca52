namespace Fenholt.Tests;

public class CheatCodeTests
{
    [Theory]
    [InlineData("ab", "ab", 1)]
    [InlineData("ab", "aab", 0)] // The wrong key does not start a new attempt.
    [InlineData("ab", "acab", 1)]
    [InlineData("ab", "abab", 2)]
    [InlineData("", "ab", 0)]
    public void A_code_needs_its_keys_in_order(string code, string typed, int opened)
    {
        var checker = new CheatCode<char>([.. code]);
        Assert.Equal(opened, typed.Count(checker.AddKey));
    }
}
