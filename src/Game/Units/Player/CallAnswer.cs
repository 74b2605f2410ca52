namespace Fenholt.Units;

/// <summary>Whoever hears the hero's call answers it. The player learns when nobody hears it, or follows an order.</summary>
public sealed class CallAnswer : Component
{
    const float AboveHead = 5.6f, AboveSign = 0.9f;

    /// <summary>From the name of a building down to the last word of its buttons.</summary>
    const float HeightOfSign = 3.7f;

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

    /// <summary>Over the name of the building at which he stands, and its buttons, or below them at a tower.</summary>
    void Say(Phrase words)
    {
        if (World.Time.Real - _saidAt < TimeToRead) return;
        _saidAt = World.Time.Real;
        var sign = Object.Scene!.Find<BuildingSign>();
        var place = squad.Position + new Vector3(0, AboveHead, 0);
        if (sign is not null && place.Y > sign.Position.Y - HeightOfSign) place.Y = MathF.Max(place.Y, sign.Position.Y + AboveSign);
        _popups.ShowPopup(place, words, size: 0.8f, order: 0, isBold: true, default);
    }
}
