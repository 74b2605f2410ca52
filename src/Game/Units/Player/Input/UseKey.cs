namespace Fenholt.Units;

/// <summary>
/// Lets the use key do one thing at a time. An open page takes it first. Otherwise only the object nearest to the hero shows the key and gets the
/// press.
/// </summary>
public static class UseKey
{
    /// <summary>Real seconds after a page has opened or closed in which presses are ignored, because they were meant for what was there before.</summary>
    public const double Rest = 1;

    /// <summary>A press during that time extends it to at least this many seconds, because the player has not noticed yet that the page is gone.</summary>
    const double Flurry = 0.5;

    /// <summary>Additional seconds before the key leads out through a door, so that such a press does not send the hero away.</summary>
    const double AtWayOut = 2;

    static readonly List<(Component Place, Action Use)> s_waiting = [];
    static readonly List<(Component Page, Action Turn, bool IsWindow)> s_pages = [];
    static readonly List<UseKeyHint> s_hints = [];
    static Pause? s_rest, s_restOfSpareUse;
    static bool s_isClicked;

    /// <summary>Whether a page is open, or was until a moment ago.</summary>
    public static bool IsTaken => s_pages.Count > 0 || IsResting;

    static bool IsResting => s_rest is { IsOver: false };

    static bool IsWindowOpen => s_pages is [.., { IsWindow: true }];

    /// <summary>Gives the key to a page. News and talk that the player has not asked for leave it to the game.</summary>
    /// <param name="isWindow">The page covers the game, so the key turns it even during an attack.</param>
    public static void Open(Component page, Action turn, bool isWindow = false)
    {
        s_pages.Add((page, turn, isWindow));
        s_rest = Pause.Of(page);
    }

    /// <summary>Releases the key. Presses are ignored for a moment, unless Enter or the pointer has closed the page.</summary>
    /// <param name="fadeTime">Real seconds for which the page remains visible.</param>
    public static void Close(Component page, double fadeTime = 0)
    {
        if (s_pages.RemoveAll(open => open.Page == page) == 0) return;
        var input = page.World.Input;
        s_rest = input.IsPressed(Key.Enter) || input.IsReleased(Key.MouseLeft) ? null : Pause.Of(page).AtLeast(fadeTime + Rest);
    }

    /// <param name="place">Its distance from the hero decides which action the key triggers.</param>
    public static void Offer(Component place, Action use)
    {
        Withdraw(use);
        s_waiting.Add((place, use));
    }

    public static void Withdraw(Action use) => s_waiting.RemoveAll(waiting => waiting.Use == use);

    /// <returns>Null if no object needs the key.</returns>
    public static Action? Nearest(float x) => FindNearest(x).Use;

    /// <summary>Whether the nearest object is a door.</summary>
    public static bool LeadsAway(float x) => FindNearest(x).Place is Door;

    /// <summary>Whether the nearest object is a vampire that the hero can stake.</summary>
    public static bool StakesVampire(float x) => FindNearest(x).Place?.Object.GetAbove<KillVampireInteractionZone>() is not null;

    /// <summary>Called when the key's picture is clicked, which counts as a press in this frame.</summary>
    public static void Click() => s_isClicked = true;

    public static bool TakeClick()
    {
        var isClicked = s_isClicked;
        s_isClicked = false;
        return isClicked;
    }

    /// <param name="isAttacked">Whether the hero is under attack. Only a page that covers the game keeps the key then.</param>
    public static void Press(float heroX, bool isAttacked = false)
    {
        if ((!isAttacked || IsWindowOpen) && (TurnPage() || LeadsOutTooSoon(heroX))) return;
        if (InputEvents.OnUse is { } own) own();
        else if (FindNearest(heroX) is ({ } place, { } use))
        {
            s_restOfSpareUse = Pause.Of(place);
            use();
        }
        // A second press right after the last object was used was meant for another object here.
        else if (s_restOfSpareUse is not { IsOver: false }) InputEvents.OnSpareUse?.Invoke();
    }

    /// <returns>False if there is nothing to read and the key is free.</returns>
    public static bool TurnPage()
    {
        if (IsResting)
        {
            if (s_pages.Count == 0) s_rest = s_rest?.AtLeast(Flurry);
            return true;
        }
        if (s_pages is not [.., var page]) return false;
        page.Turn();
        return true;
    }

    public static void ShowNearest(float heroX, bool isAttacked, bool isBusy = false)
    {
        var isTaken = isBusy || IsWindowOpen || !isAttacked && (IsTaken || LeadsOutTooSoon(heroX)) || InputEvents.OnUse is not null;
        (UseKeyHint? nearest, var least) = (null, float.PositiveInfinity);
        foreach (var hint in s_hints)
            if (!isTaken && !(hint.isSpare && s_waiting.Count > 0) && MathF.Abs(hint.Position.X - heroX) is var distance && distance < least)
                (nearest, least) = (hint, distance);
        foreach (var hint in s_hints) hint.canvas.Enabled = hint == nearest;
    }

    public static void Reset()
    {
        s_waiting.Clear();
        s_pages.Clear();
        (s_rest, s_restOfSpareUse, s_isClicked) = (null, null, false);
    }

    static bool LeadsOutTooSoon(float x) => s_rest is { } rest && !rest.IsOverFor(AtWayOut) && FindNearest(x).Place is Door { isEnter: false };

    static (Component? Place, Action? Use) FindNearest(float x)
    {
        ((Component?, Action?) nearest, var least) = (default, float.PositiveInfinity);
        foreach (var waiting in s_waiting)
            if (MathF.Abs(waiting.Place.Position.X - x) is var distance && distance < least)
                (nearest, least) = (waiting, distance);
        return nearest;
    }

    internal static void Add(UseKeyHint hint) => s_hints.Add(hint);
    internal static void Remove(UseKeyHint hint) => s_hints.Remove(hint);

    readonly record struct Pause(GameTime Time, double Until)
    {
        public bool IsOver => IsOverFor(0);
        public bool IsOverFor(double seconds) => Time.Real >= Until + seconds;
        public static Pause Of(Component page) => new(page.World.Time, page.World.Time.Real + Rest);
        public Pause AtLeast(double seconds) => this with { Until = Math.Max(Until, Time.Real + seconds) };
    }
}
