namespace Fenholt.Developer;

/// <summary>Plays the moves of a figure in an endless loop.</summary>
public sealed class MovesExample : Component
{
    const float EachLasts = 1;

    public required Action[] moves;

    protected override void OnFirstRun() => StartRoutine(Cycle(moves));

    public static IEnumerator<Wait> Cycle(Action[] moves)
    {
        for (var i = 0; ; i = (i + 1) % moves.Length)
        {
            moves[i]();
            yield return Wait.Seconds(EachLasts);
        }
    }
}
