namespace Fenholt.UI;

/// <summary>Lets a healing item on the quick bar blink while the hero's health is low.</summary>
public sealed class PotionCall : Component
{
    public QuickBarSlot[] slots = [];

    /// <summary>The fraction of health below which it blinks.</summary>
    public float below = 0.4f;

    Player _hero = null!;
    SpriteToBlink _blink = null!;
    QuickBarSlot? _calling;

    [Inject]
    void Construct(Player hero) => _hero = hero;

    protected override void OnCreated() => _blink = Object.Add(new SpriteToBlink { blinkDuration = 0.5f });

    protected override void OnFrame()
    {
        var isInNeed = _hero.Health > 0 && _hero.Health < _hero.MaxHealth * below;
        var slot = isInNeed
            ? Array.Find(slots, static slot => slot.Item is ExpendableItem { Count: > 0 } item && item.functions.Exists(static use => use is HealHero))
            : null;
        if (slot == _calling) return;
        _calling = slot;
        _blink.StopBlinking();
        if (slot is null) return;
        _blink.CreateNewList([slot.iconImage, slot.slotImage]);
        _blink.StartInfinityBlinking(true);
    }
}
