namespace Fenholt.Units;

/// <summary>Shows the use key while the hero stands where the key has a function.</summary>
public sealed class UseHint : Component
{
    public required SceneObject hint;

    /// <summary>Limits the hint to some heroes. Null: it is shown to all.</summary>
    public Predicate<Player>? isForHim;

    LightWeightSpotRange _spot = null!;

    protected override void OnCreated() => _spot = Require<LightWeightSpotRange>();

    protected override void OnEnabled()
    {
        _spot.OnEnter += Show;
        _spot.OnExit += Hide;
    }

    protected override void OnDisabled()
    {
        _spot.OnEnter -= Show;
        _spot.OnExit -= Hide;
        Hide();
    }

    void Show() => hint.SetActive(isForHim is null || _spot.Get<Player>(out var hero) && isForHim(hero));
    void Hide() => hint.SetActive(false);
}
