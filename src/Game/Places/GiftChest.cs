namespace Fenholt.Places;

/// <summary>Stands in the settlement on some days. The player opens it and takes one of two gifts.</summary>
public sealed class GiftChest : Component, IOrderedInitializable
{
    /// <summary>How often it can be opened on each day of a set.</summary>
    public int[] openingsByDay = [];
    public required KeyboardInteractable key;

    /// <summary>Draws attention to the chest while it is not empty.</summary>
    public required SceneObject shine;
    public ConversationLine[] news = [];

    /// <summary>Gifts are lost when the player leaves the day, so this tells him that he can choose again.</summary>
    public ConversationLine[] newsOfReturn = [];
    public readonly SceneEvent onOpen = [];

    /// <summary>Raised after a gift has been taken, if another one is left.</summary>
    public readonly SceneEvent onClose = [];

    UpgradesManager _upgrades = null!;
    AlertsQueueHolder? _alerts;
    int _openings;
    DayMemory _memory = null!;
    bool _isNews;

    public InitOrder initOrder => InitOrder.Other;

    [Inject]
    void Construct(GlobalInitSystems globalInit, UpgradesManager upgrades, DayMemory memory)
    {
        (_upgrades, _memory) = (upgrades, memory);
        globalInit.order.AddToInitOrder(this);
    }

    [Inject(Optional = true)]
    void Announce(AlertsQueueHolder? alerts) => _alerts = alerts;

    public void PerformInit(LevelStart start)
    {
        if (start.Day is not { } day || openingsByDay.Length == 0) return;
        var today = day.dayId % openingsByDay.Length;
        _openings = openingsByDay[today];
        if (_openings == 0) return;
        _isNews = !_memory.IsTold("the gift", () => !_isNews);
        if (_memory.IsTaken(Object, () => _openings < openingsByDay[today])) (news, _isNews) = (newsOfReturn, true);
        _upgrades.StartSeries(from: openingsByDay.Take(today).Sum());
        Object.SetActive(true);
    }

    protected override void OnCreated()
    {
        key.AddCallBack(Open);
        _upgrades.onHide.AddListener(Close);
    }

    // Announces the chest after all other news, unless the player has opened it before.
    protected override void OnFrame()
    {
        if (!_isNews || _alerts is not { QueueCount: 0, IsShowing: false }) return;
        _isNews = false;
        _alerts.QueueAlert(news);
    }

    public void Open()
    {
        if (_openings == 0 || _upgrades.SelectionProccess || !_upgrades.UpgradesAvailable) return;
        _openings--;
        _isNews = false;
        _alerts?.TakeBack(news);
        // Otherwise the key press that takes a card would also open the chest again.
        key.Object.SetActive(false);
        onOpen.Invoke();
        _upgrades.ShowTooltips();
    }

    void Close()
    {
        key.Object.SetActive(_openings > 0);
        shine.SetActive(_openings > 0);
        if (_openings > 0) onClose.Invoke();
    }
}
