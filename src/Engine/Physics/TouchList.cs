using System.Runtime.InteropServices;

namespace Fenholt.Engine;

enum TouchNews { TriggerEnter, TriggerStay, TriggerExit, ContactEnter, ContactExit }

/// <summary>
/// The pairs of colliders that touch, in the order of entering. Callbacks may switch colliders off at any
/// time: a pair that ends is only marked, and the next step drops it.
/// </summary>
sealed class TouchList
{
    readonly List<Touch> _touches = [];

    /// <summary>The places of those that are over.</summary>
    readonly List<int> _ended = [];

    /// <summary>From here on nobody has been told yet.</summary>
    int _firstNew;

    struct Touch
    {
        public Collider A, B;
        public bool IsContact, HearsStay, ToldA, ToldB, IsOver;
    }

    public void Add(Collider a, Collider b, bool isContact)
    {
        var hearsStay = !isContact && (a.Object.HearsTriggerStay || b.Object.HearsTriggerStay);
        _touches.Add(new Touch { A = a, B = b, IsContact = isContact, HearsStay = hearsStay });
        a.TouchCount++;
        b.TouchCount++;
    }

    /// <summary>Moves what lies between them together, as a crowd has tens of thousands.</summary>
    public void DropEnded()
    {
        _ended.Sort();
        var touches = CollectionsMarshal.AsSpan(_touches);
        for (var i = 0; i < _ended.Count; i++)
        {
            var (from, to) = (_ended[i] + 1, i + 1 < _ended.Count ? _ended[i + 1] : touches.Length);
            touches[from..to].CopyTo(touches[(_ended[i] - i)..]);
        }
        _touches.RemoveRange(_touches.Count - _ended.Count, _ended.Count);
        _ended.Clear();
        _firstNew = _touches.Count;
    }

    public void PushBodies()
    {
        foreach (ref var touch in CollectionsMarshal.AsSpan(_touches))
        {
            if (!touch.IsContact) continue;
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

    public void TellExits()
    {
        var touches = CollectionsMarshal.AsSpan(_touches);
        for (var i = 0; i < touches.Length; i++)
            if (!touches[i].IsOver && !touches[i].A.Now.Overlaps(touches[i].B.Now))
                End(i);
    }

    public void TellEnters()
    {
        foreach (ref var touch in CollectionsMarshal.AsSpan(_touches)[_firstNew..])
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
        foreach (ref var touch in CollectionsMarshal.AsSpan(_touches))
        {
            if (!touch.HearsStay) continue;
            if (!touch.IsOver && touch.A.Object.HearsTriggerStay) Tell(touch.A, touch.B, TouchNews.TriggerStay);
            if (!touch.IsOver && touch.B.Object.HearsTriggerStay) Tell(touch.B, touch.A, TouchNews.TriggerStay);
        }
    }

    public void EndAllOf(Collider gone)
    {
        // Most who leave came a moment ago, so that the end of the list knows all about them.
        var touches = CollectionsMarshal.AsSpan(_touches);
        var first = touches.Length;
        for (var left = gone.TouchCount; left > 0;)
            if (touches[--first] is { IsOver: false } touch && (touch.A == gone || touch.B == gone))
                left--;
        for (; first < touches.Length; first++)
            if (touches[first] is { IsOver: false } touch && (touch.A == gone || touch.B == gone))
                End(first);
    }

    void End(int place)
    {
        ref var touch = ref CollectionsMarshal.AsSpan(_touches)[place];
        touch.IsOver = true;
        _ended.Add(place);
        touch.A.TouchCount--;
        touch.B.TouchCount--;
        var news = touch.IsContact ? TouchNews.ContactExit : TouchNews.TriggerExit;
        if (touch.ToldA) Tell(touch.A, touch.B, news);
        if (touch.ToldB) Tell(touch.B, touch.A, news);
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
