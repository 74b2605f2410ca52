namespace Fenholt.Story;

/// <summary>Lines that a character repeats: first in their order, then at random, but never the same line twice in a row.</summary>
public sealed class Refrain(ConversationLine[] lines)
{
    int _said, _last = -1;

    public ConversationLine Next(GameRandom random)
    {
        _last = _said < lines.Length ? _said++ : (_last + random.Range(1, lines.Length)) % lines.Length;
        return lines[_last];
    }
}
