namespace Fenholt.Buildings;

/// <summary>An acorn on a tree: it grows, shakes when it is nearly ripe, and falls when the tree drops it.</summary>
public sealed class ResourceOnObject : Component
{
    const float FallTime = 0.45f;

    public required ResourceTree tree;

    /// <summary>It shakes once when it reaches this size.</summary>
    public float shakeScale = 0.8f;

    Vector3 _growPos;
    bool _trembled;

    internal bool Falls { get; private set; }

    /// <summary>Whether it hangs on the tree.</summary>
    public bool EligibleForGrowing { get; private set; }

    protected override void OnCreated()
    {
        _growPos = Transform.LocalPosition;
        Transform.LocalScale = Vector3.Zero;
    }

    /// <param name="size">From 0 to 1, at which it is ripe.</param>
    public void GrowTo(float size)
    {
        if (Falls) return;
        if (!EligibleForGrowing)
        {
            (EligibleForGrowing, _trembled) = (true, false);
            Transform.LocalPosition = _growPos;
        }
        Transform.LocalScale = new(size);
        if (size < shakeScale || _trembled) return;
        _trembled = true;
        Transform.ShakeRotation(new(0, 0, 25), 0.7f);
    }

    public void Drop(float after)
    {
        if (!EligibleForGrowing) return;
        (EligibleForGrowing, Falls) = (false, true);
        Delay(after, Fall);
    }

    void Fall()
    {
        if (!Falls) return;
        Transform.CompleteTweens();
        Transform.MoveTo(Position with { Y = tree.GetBottom.Y }, FallTime).Eased(Ease.InQuad).OnComplete(Land);
    }

    /// <summary>Lands at once, if it is falling.</summary>
    internal void Land()
    {
        if (!Falls) return;
        Falls = false;
        Transform.LocalScale = Vector3.Zero;
        tree.DropAcorn(Position);
    }
}
