namespace Fenholt.Story;

/// <summary>What somebody says again and again: first in its order, then in any, but never the same line twice running.</summary>
public sealed class Refrain(ConversationLine[] lines)
{
    int _said, _last = -1;

    public ConversationLine Next(GameRandom random)
    {
        _last = _said < lines.Length ? _said++ : (_last + random.Range(1, lines.Length)) % lines.Length;
        return lines[_last];
    }
}
