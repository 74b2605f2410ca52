namespace Fenholt.Units;

/// <summary>Whoever hears the hero's call answers it. The player learns when nobody hears it, or follows an order.</summary>
public sealed class CallAnswer : Component
{
    public required RecruitmentSystem squad;
    public AudioPool? answer;
    public Phrase silence = "";
    public required IReadOnlyDictionary<Refusal, Phrase> excuses;

    protected override void OnEnabled()
    {
        squad.OnCallEnded += Tell;
        squad.OnRefused += Excuse;
    }

    protected override void OnDisabled()
    {
        squad.OnCallEnded -= Tell;
        squad.OnRefused -= Excuse;
    }

    void Tell(UnitObject? hearer)
    {
        if (hearer is not null) hearer.Object.GetBelow<AudioManager>()?.PlayAudio(answer);
        else Say(silence);
    }

    void Excuse(Refusal why) => Say(excuses[why]);
    void Say(Phrase words) => Object.Scene!.Find<Aside>()?.Say(words);
}
