namespace Fenholt.Units;

/// <summary>Whoever hears the hero's call answers it. When nobody does, the player learns that he calls in vain.</summary>
public sealed class CallAnswer : Component
{
    const float AboveHead = 5;

    public RecruitmentSystem squad = null!;
    public AudioPool? answer;
    public Phrase silence = "";

    PopupCreator _popups = null!;

    [Inject]
    void Construct(PopupCreator popups) => _popups = popups;

    protected override void OnEnabled() => squad.OnCallEnded += Tell;
    protected override void OnDisabled() => squad.OnCallEnded -= Tell;

    void Tell(UnitObject? hearer)
    {
        if (hearer is not null) hearer.Object.GetBelow<AudioManager>()?.PlayAudio(answer);
        else _popups.ShowPopup(squad.Position + new Vector3(0, AboveHead, 0), silence, size: 0.8f, order: 0, isBold: true, default);
    }
}
