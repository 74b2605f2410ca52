namespace Fenholt.Developer;

/// <summary>Waits for keys that are typed one after the other. A wrong one ends the attempt and begins no new one.</summary>
public sealed class CheatCode<TKeyEnum>(IReadOnlyList<TKeyEnum> cheatCode)
{
    readonly List<TKeyEnum> _enteredCode = [];

    /// <returns>Whether this was the last one.</returns>
    public bool AddKey(TKeyEnum newKey)
    {
        _enteredCode.Add(newKey);
        var isRight = cheatCode.Take(_enteredCode.Count).SequenceEqual(_enteredCode);
        var isWhole = isRight && _enteredCode.Count == cheatCode.Count;
        if (isWhole || !isRight) _enteredCode.Clear();
        return isWhole;
    }
}
