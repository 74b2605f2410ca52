namespace Fenholt.Players;

/// <summary>Defends the walls with potions and grenades, and never spends anything.</summary>
public sealed class Hoarder(PlayedGame game) : Watchman(game)
{
    protected override void Live()
    {
        IsWaiting = !IsNight && !IsInDanger;
        Guard();
    }

    protected override void Answer()
    {
        // The key that he presses at every window would buy the selected perk.
        if (Game.IsInLevel && Game.Scene.Find<WinWindows>()?.perkRoulette is { windowHolder.ActiveInHierarchy: true } cards) Game.Session.Click(cards.nextBut);
        else base.Answer();
    }
}
