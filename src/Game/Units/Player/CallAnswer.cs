namespace Fenholt.Units;

/// <summary>Plays the answer of a unit that hears the hero's call, and tells the player why a call or an order fails.</summary>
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
