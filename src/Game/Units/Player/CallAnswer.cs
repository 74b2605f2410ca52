namespace Fenholt.Units;

/// <summary>Whoever hears the hero's call answers it. The player learns when nobody hears it, or follows an order.</summary>
public sealed class CallAnswer : Component
{
    public required RecruitmentSystem squad;
    public AudioPool? answer;
    public Phrase silence = "", loneliness = "", business = "", helplessness = "", need = "";

    protected override void OnEnabled()
    {
        squad.OnCallEnded += Tell;
        squad.OnOrderInVain += TellOfLoneliness;
        squad.OnWorkersStay += TellOfBusiness;
        squad.OnNobodyFit += TellOfHelplessness;
        squad.OnBuilderMissed += TellOfNeed;
    }

    protected override void OnDisabled()
    {
        squad.OnCallEnded -= Tell;
        squad.OnOrderInVain -= TellOfLoneliness;
        squad.OnWorkersStay -= TellOfBusiness;
        squad.OnNobodyFit -= TellOfHelplessness;
        squad.OnBuilderMissed -= TellOfNeed;
    }

    void Tell(UnitObject? hearer)
    {
        if (hearer is not null) hearer.Object.GetBelow<AudioManager>()?.PlayAudio(answer);
        else Say(silence);
    }

    void TellOfLoneliness() => Say(loneliness);
    void TellOfBusiness() => Say(business);
    void TellOfHelplessness() => Say(helplessness);
    void TellOfNeed() => Say(need);
    void Say(Phrase words) => Object.Scene!.Find<Aside>()?.Say(words);
}
