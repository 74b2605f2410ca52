namespace Fenholt.Players;

/// <summary>Repairs and builds by day, following a plan, and defends the walls by night.</summary>
public abstract partial class Settler(PlayedGame game, Plan plan) : Watchman(game)
{
    const float Breath = 0.4f;
    const int MostTries = 2, HourToPost = 15;

    static readonly float[] s_round = [0, 24, -9, -23];

    /// <summary>Pictures of the gifts, the best first.</summary>
    static readonly string[] s_gifts = ["fire-arrow", "hammer", "aura", "tar", "fire-heart", "chain", "tower", "flask", "boot"];

    readonly Dictionary<string, int> _tries = [];
    Scene? _day;
    int _lookedRound;
    bool _hurries, _hasTakenGift;

    /// <summary>Whether he spends gems and coins between two days.</summary>
    protected virtual bool Hires => true;

    protected override bool IsDisturbed => base.IsDisturbed || IsInDanger || IsNight;

    protected override void Live()
    {
        if (_day != Game.Scene)
        {
            (_day, _lookedRound, _hurries, _hasTakenGift, _hasTreat) = (Game.Scene, 0, false, false, false);
            _tries.Clear();
        }
        IsWaiting = false;
        if (IsDisturbed) Guard();
        else if (!Work() && !Hurry())
        {
            IsWaiting = true;
            Think();
        }
    }

    /// <returns>False: nothing was left to do.</returns>
    bool Work() =>
        Level.Day.dayTime.H >= HourToPost && PostGuards() || TakeGift() || LookRound() || Mend() || Buy()
        || ManTowers() || Teach() || PostGuards();

    /// <summary>Walks through the settlement every morning to find what fell in the night, before any coins are spent.</summary>
    bool LookRound()
    {
        if (_lookedRound == s_round.Length) return false;
        if (GoTo(s_round[_lookedRound])) _lookedRound++;
        return true;
    }

    bool TakeGift()
    {
        if (!plan.Allows("gifts") || _hasTakenGift || Game.Scene.Find<GiftChest>() is not { } chest) return false;
        if (!GoTo(chest.Position.X)) return true;
        Tap(Key.F);
        for (var patience = 8; patience > 0 && Game.Scene.Find<UpgradesManager>() is { SelectionProccess: true, currentTooltip: { } cards }; patience--)
        {
            Wait(Breath);
            var isRight = Rank(cards.rightInfoObject) < Rank(cards.leftInfoObject);
            Click(isRight ? cards.RightUpgradeButton : cards.LeftUpgradeButton);
            if (patience == 8) TellBought($"gift {(isRight ? cards.rightInfoObject : cards.leftInfoObject).Name}");
        }
        _hasTakenGift = !chest.key.Object.Active;
        return MayTry("gift", 4) || (_hasTakenGift = true);
    }

    int Rank(SceneObject gift) => plan.Allows(gift.Name) ? Array.IndexOf(s_gifts, gift.Name) : s_gifts.Length;

    /// <summary>Speeds up the day when no work is left and no site waits for builders.</summary>
    bool Hurry()
    {
        if (_hurries) return false;
        if (Eyes.Buildings.FirstOrDefault(static seen => seen.Value.IsSite && (seen.Value.HasHands || seen.Key is BuildingBarricade)).Key is { } site)
        {
            // A site outside the view never looks finished to him.
            if (!Eyes.Sees(site)) GoTo(site.Position.X);
            return false;
        }
        _hurries = true;
        if (Game.Scene.Find<SkipNightModule>() is not { skipDay: { IsActiveAndEnabled: true } hourglass } night) return true;
        Click(hourglass);
        // The question warns of an open wall, and he has repaired what he could.
        if (night.question is { Object.Active: true } question) Click(question.NoButton);
        return true;
    }

    int Coins => Game.User.resources.tryGetResourceCount(DataStrings.Resources.coins);
    int Gems => Game.User.resources.tryGetResourceCount(DataStrings.Resources.gems);

    /// <summary>Limits how often a day the player tries the same thing, in case it never works.</summary>
    bool MayTry(string what, int most = MostTries) => (_tries[what] = _tries.GetValueOrDefault(what) + 1) <= most;

    void Click(Component target)
    {
        Game.Session.Click(target);
        Think();
    }
}
