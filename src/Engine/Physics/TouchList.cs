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

    struct Touch
    {
        public Collider A, B;
        public bool IsContact, ToldA, ToldB, IsOver;
    }

    public void Add(Collider a, Collider b, bool isContact) =>
        _touches.Add(new Touch { A = a, B = b, IsContact = isContact });

    public void DropEnded() => _touches.RemoveAll(static touch => touch.IsOver);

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
        foreach (ref var touch in CollectionsMarshal.AsSpan(_touches))
            if (!touch.IsOver && !touch.A.Now.Overlaps(touch.B.Now))
                End(ref touch);
    }

    public void TellEnters()
    {
        foreach (ref var touch in CollectionsMarshal.AsSpan(_touches))
        {
            if (touch.ToldA || touch.IsOver) continue;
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
            if (touch.IsContact) continue;
            if (!touch.IsOver && touch.A.Object.HearsTriggerStay) Tell(touch.A, touch.B, TouchNews.TriggerStay);
            if (!touch.IsOver && touch.B.Object.HearsTriggerStay) Tell(touch.B, touch.A, TouchNews.TriggerStay);
        }
    }

    public void EndAllOf(Collider gone)
    {
        foreach (ref var touch in CollectionsMarshal.AsSpan(_touches))
            if (!touch.IsOver && (touch.A == gone || touch.B == gone))
                End(ref touch);
    }

    static void End(ref Touch touch)
    {
        touch.IsOver = true;
        var news = touch.IsContact ? TouchNews.ContactExit : TouchNews.TriggerExit;
        if (touch.ToldA) Tell(touch.A, touch.B, news);
        if (touch.ToldB) Tell(touch.B, touch.A, news);
    }

    static void Tell(Collider self, Collider other, TouchNews news)
    {
        var components = self.Object.ComponentList;
        for (var i = 0; i < components.Count; i++) components[i].TellTouch(news, other);
    }
}
