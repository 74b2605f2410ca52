namespace Fenholt.Buildings;

/// <summary>Tells who can learn what in a workplace, and for how much, while somebody works there.</summary>
public sealed class UnitConvertionPricePanel : Pseudo3DUIObject
{
    public string resultUnitDispId = "result_unit";
    public string priceUnitDispId = "price_unit";
    public string priceInstrumentDispId = "resource_icon_display";
    public string priceResourceDispId = "price";

    /// <summary>Asks for the next one, or says why nobody can learn here now.</summary>
    public required WorldText words;

    RecruitChanger recruitChanger = null!;
    Player? _player;
    Phrase _invitation = null!;

    [Inject(Optional = true)]
    void Construct(Player? player) => _player = player;

    public override void Init()
    {
        base.Init();
        var workplace = (ProductionBase)building;
        recruitChanger = workplace.RecruitChanger!;
        _invitation = words.Phrase;
        recruitChanger.onRecruitChangerSettingsChange += Refresh;
        recruitChanger.onResourcesChecked += ShowObstacle;
        workplace.onProdStateChange += ShowIf;
        Refresh();
        if (!workplace.IsActive) Deactivate();
    }

    /// <summary>Somebody of the hero's squad, if there is a tool for him and he can be paid for.</summary>
    public void SendIn()
    {
        var (hero, school) = (_player?.Object.GetBelow<PlayerInput>(), recruitChanger.zoneCollider);
        if (!school.Enabled || hero?.SendTo(school.Require<InteractionZone>()) != true) ShakeUI();
    }

    void ShowObstacle() => words.Phrase = recruitChanger.Obstacle ?? _invitation;

    void Refresh()
    {
        displayData(DataStrings.Units.woodcutter, priceUnitDispId);
        displayData(recruitChanger.unitType, resultUnitDispId);
        displayData(recruitChanger.priceCurrency, priceInstrumentDispId);
        displayData(new GameCurrencyData { type = DataStrings.Resources.coins, value = recruitChanger.CoinPrice ?? 0 }, priceResourceDispId);
        ShowObstacle();
    }
}
