namespace Fenholt.Buildings;

/// <summary>An acorn on its twig: it swells, trembles when it is nearly ripe, and falls when the time has come.</summary>
public sealed class ResourceOnObject : Component
{
    const float FallTime = 0.45f;

    public required ResourceTree tree;

    /// <summary>From this size on it trembles.</summary>
    public float shakeScale = 0.8f;

    Vector3 _growPos;
    bool _trembled;

    internal bool Falls { get; private set; }

    /// <summary>Hangs on the tree.</summary>
    public bool EligibleForGrowing { get; private set; }

    protected override void OnCreated()
    {
        _growPos = Transform.LocalPosition;
        Transform.LocalScale = Vector3.Zero;
    }

    /// <param name="size">1: ripe.</param>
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

    /// <summary>At once, if it falls.</summary>
    internal void Land()
    {
        if (!Falls) return;
        Falls = false;
        Transform.LocalScale = Vector3.Zero;
        tree.DropAcorn(Position);
    }
}
