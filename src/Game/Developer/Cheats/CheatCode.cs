namespace Fenholt.Developer;

/// <summary>Waits for a sequence of keys. A wrong key ends the attempt, and does not count as the first key of a new one.</summary>
public sealed class CheatCode<TKeyEnum>(IReadOnlyList<TKeyEnum> cheatCode)
{
    readonly List<TKeyEnum> _enteredCode = [];

    /// <returns>Whether the sequence is now complete.</returns>
    public bool AddKey(TKeyEnum newKey)
    {
        _enteredCode.Add(newKey);
        var isRight = cheatCode.Take(_enteredCode.Count).SequenceEqual(_enteredCode);
        var isWhole = isRight && _enteredCode.Count == cheatCode.Count;
        if (isWhole || !isRight) _enteredCode.Clear();
        return isWhole;
    }
}
