namespace Fenholt.Buildings;

/// <summary>Shows which unit can learn a trade in a workplace, and the price, while the workplace is in use.</summary>
public sealed class UnitConvertionPricePanel : Pseudo3DUIObject
{
    public string resultUnitDispId = "result_unit";
    public string priceUnitDispId = "price_unit";
    public string priceInstrumentDispId = "resource_icon_display";
    public string priceResourceDispId = "price";

    /// <summary>Invites the next recruit, or explains why none can learn here now.</summary>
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

    /// <summary>Sends a suitable member of the hero's squad in, if a tool and enough coins are there.</summary>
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
