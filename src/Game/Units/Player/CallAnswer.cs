namespace Fenholt.Units;

/// <summary>Whoever hears the hero's call answers it. The player learns when nobody hears it, or follows an order.</summary>
public sealed class CallAnswer : Component
{
    const float AboveHead = 5.6f, BelowFeet = 0.6f;

    /// <summary>Real seconds in which nothing is said on top of the last words.</summary>
    const double TimeToRead = 1.2;

    public RecruitmentSystem squad = null!;
    public AudioPool? answer;
    public Phrase silence = "", loneliness = "";

    PopupCreator _popups = null!;
    double _saidAt = double.NegativeInfinity;

    [Inject]
    void Construct(PopupCreator popups) => _popups = popups;

    protected override void OnEnabled()
    {
        squad.OnCallEnded += Tell;
        squad.OnOrderInVain += TellOfLoneliness;
    }

    protected override void OnDisabled()
    {
        squad.OnCallEnded -= Tell;
        squad.OnOrderInVain -= TellOfLoneliness;
    }

    void Tell(UnitObject? hearer)
    {
        if (hearer is not null) hearer.Object.GetBelow<AudioManager>()?.PlayAudio(answer);
        else Say(silence);
    }

    void TellOfLoneliness() => Say(loneliness);

    /// <summary>A building's name and buttons take all the room between his head and the clock: there it stands at his feet.</summary>
    void Say(Phrase words)
    {
        if (World.Time.Real - _saidAt < TimeToRead) return;
        _saidAt = World.Time.Real;
        var height = Object.Scene!.Find<BuildingSign>() is null ? AboveHead : -BelowFeet;
        _popups.ShowPopup(squad.Position + new Vector3(0, height, 0), words, size: 0.8f, order: 0, isBold: true, default);
    }
}
