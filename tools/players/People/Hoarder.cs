namespace Fenholt.Players;

/// <summary>Defends the walls, uses potions and grenades, and never buys anything.</summary>
public sealed class Hoarder(PlayedGame game) : Watchman(game)
{
    protected override void Live()
    {
        IsWaiting = !IsNight && !IsInDanger;
        Guard();
    }

    protected override void Answer()
    {
        // Enter would buy the selected perk, so click the button that continues.
        if (Game.IsInLevel && Game.Scene.Find<WinWindows>()?.perkRoulette is { windowHolder.ActiveInHierarchy: true } cards) Game.Session.Click(cards.nextBut);
        else base.Answer();
    }
}
