namespace Fenholt.Units;

/// <summary>Whoever hears the hero's call answers it. The player learns why somebody does not come, or follows no order.</summary>
public sealed class CallAnswer : Component
{
    public required RecruitmentSystem squad;
    public AudioPool? answer;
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

    void Tell(UnitObject? hearer) => hearer?.Object.GetBelow<AudioManager>()?.PlayAudio(answer);
    void Excuse(Refusal why) => Aside.Say(this, excuses[why]);
}
