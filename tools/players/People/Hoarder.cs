namespace Fenholt.Players;

/// <summary>Fights behind his wall, drinks, throws, and never spends anything.</summary>
public sealed class Hoarder(PlayedGame game) : Watchman(game)
{
    protected override void Live()
    {
        IsWaiting = !IsNight && !IsInDanger;
        Guard();
    }

    protected override void Answer()
    {
        // The cards between two days would be paid by the key that takes what is selected.
        if (Game.IsInLevel && Game.Scene.Find<WinWindows>()?.perkRoulette is { windowHolder.ActiveInHierarchy: true } cards) Game.Session.Click(cards.nextBut);
        else base.Answer();
    }
}
