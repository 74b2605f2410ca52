namespace Fenholt.Engine;

enum TouchNews { TriggerEnter, TriggerStay, TriggerExit, ContactEnter, ContactExit }

/// <summary>Two colliders that overlap.</summary>
sealed class Touch
{
    public Collider A = null!, B = null!;
    public bool IsContact, ToldA, ToldB, IsOver;

    /// <summary>Callbacks run in the order in which the touches began.</summary>
    public long Number;
}

/// <summary>
/// The pairs of colliders that touch. A crowd has tens of thousands, and hardly any of its colliders move. Each collider
/// therefore knows its own pairs, and a step only checks those that moved. Callbacks may disable colliders at any time, so a pair
/// that ends is only marked, and the next step removes it.
/// </summary>
sealed class TouchList
{
    readonly List<Touch> _new = [], _contacts = [], _stays = [], _left = [], _ended = [];
    readonly Stack<Touch> _spare = [];
    long _count;

    public void Add(Collider a, Collider b, bool isContact)
    {
        var touch = _spare.TryPop(out var spare) ? spare : new Touch();
        (touch.A, touch.B, touch.IsContact, touch.Number) = (a, b, isContact, _count++);
        touch.ToldA = touch.ToldB = touch.IsOver = false;
        a.Touches.Add((b, touch));
        b.Touches.Add((a, touch));
        _new.Add(touch);
        if (isContact) _contacts.Add(touch);
        else if (a.Object.HearsTriggerStay || b.Object.HearsTriggerStay) _stays.Add(touch);
    }

    public void DropEnded()
    {
        _new.Clear();
        if (_ended.Count == 0) return;
        _contacts.RemoveAll(static touch => touch.IsOver);
        _stays.RemoveAll(static touch => touch.IsOver);
        for (var i = _ended.Count - 1; i >= 0; i--)
        {
            var touch = _ended[i];
            Drop(touch, touch.A.Touches);
            Drop(touch, touch.B.Touches);
            touch.A = touch.B = null!;
            _spare.Push(touch);
        }
        _ended.Clear();
    }

    public void PushBodies()
    {
        foreach (var touch in _contacts)
        {
            var (bodyOfA, bodyOfB) = (touch.A.Body, touch.B.Body);
            if (bodyOfA is { IsFree: true })
            {
                if (bodyOfB is not { IsFree: true }) bodyOfA.LeaveSolid(touch.A.Bounds, touch.B.Bounds);
            }
            else if (bodyOfB is { IsFree: true })
            {
                bodyOfB.LeaveSolid(touch.B.Bounds, touch.A.Bounds);
            }
        }
    }

    /// <summary>Finds what a collider no longer touches after it has moved.</summary>
    public void FindExits(Collider moved)
    {
        foreach (var (other, touch) in moved.Touches)
            if (!moved.Now.Overlaps(other.Now))
                _left.Add(touch);
    }

    public void TellExits()
    {
        _left.Sort(static (a, b) => a.Number.CompareTo(b.Number));
        foreach (var touch in _left) End(touch);
        _left.Clear();
    }

    public void TellEnters()
    {
        foreach (var touch in _new)
        {
            if (touch.IsOver) continue;
            var news = touch.IsContact ? TouchNews.ContactEnter : TouchNews.TriggerEnter;
            touch.ToldA = true;
            Tell(touch.A, touch.B, news);
            if (touch.IsOver) continue;
            touch.ToldB = true;
            Tell(touch.B, touch.A, news);
        }
    }

    public void TellStays()
    {
        foreach (var touch in _stays)
        {
            if (!touch.IsOver && touch.A.Object.HearsTriggerStay) Tell(touch.A, touch.B, TouchNews.TriggerStay);
            if (!touch.IsOver && touch.B.Object.HearsTriggerStay) Tell(touch.B, touch.A, TouchNews.TriggerStay);
        }
    }

    public void EndAllOf(Collider gone)
    {
        foreach (var (_, touch) in gone.Touches) End(touch);
    }

    void End(Touch touch)
    {
        if (touch.IsOver) return;
        touch.IsOver = true;
        _ended.Add(touch);
        var news = touch.IsContact ? TouchNews.ContactExit : TouchNews.TriggerExit;
        if (touch.ToldA) Tell(touch.A, touch.B, news);
        if (touch.ToldB) Tell(touch.B, touch.A, news);
    }

    /// <summary>Searched from the end: most touches are short.</summary>
    static void Drop(Touch touch, List<(Collider, Touch Touch)> touches)
    {
        var place = touches.Count - 1;
        while (touches[place].Touch != touch) place--;
        touches.RemoveAt(place);
    }

    static void Tell(Collider self, Collider other, TouchNews news)
    {
        if (self.Object.Scene is { IsEnding: true }) return;
        var components = self.Object.ComponentList;
        for (var i = 0; i < components.Count;)
        {
            var component = components[i];
            component.TellTouch(news, other);
            i = components.After(component, i);
        }
    }
}
