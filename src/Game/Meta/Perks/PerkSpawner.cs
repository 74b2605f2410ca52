namespace Fenholt.Meta;

/// <summary>Lays the cards of the perk table before the player.</summary>
public sealed class PerkSpawner : Component
{
    const float Height = 50, SecondsToLookAround = 0.25f;

    public required Template skillCardPrefab;
    public float cardSpawnDuration = 0.05f;
    public required UIRect spawnParent;
    public AudioSource? audioSource;
    public SoundProvider? spawnClip;

    Container _container = null!;

    /// <summary>At their places from the left, with those that were bought since the last deal.</summary>
    public PerkCard?[] SpawnedCards { get; } = new PerkCard?[PerkTable.Places];

    [Inject]
    public void Construct(Container container) => _container = container;

    /// <summary>Covered and one after the other. Those that are kept lie there already.</summary>
    public IEnumerator<Wait> CreateNewCards(PerkTable table)
    {
        var dealer = Object.Require<CardManager>();
        foreach (var card in table.PerkInfo)
        {
            if (card is null || SpawnedCards[card.index] is not null) continue;
            audioSource?.PlayOneShot(spawnClip);
            CreateCard(card, table, isOpen: false);
            yield return dealer.Pause(cardSpawnDuration);
        }
        yield return dealer.Pause(SecondsToLookAround);
    }

    /// <param name="isOpen">It has lain there before.</param>
    public void CreateCard(PerkCardInfo cardInfo, PerkTable table, bool isOpen)
    {
        var card = _container.Create(skillCardPrefab, parent: spawnParent.Transform).Require<PerkCard>();
        card.Object.Require<UIRect>().AnchoredPosition = new(cardInfo.positionX, Height);
        card.InitCard(cardInfo, table, isOpen);
        SpawnedCards[cardInfo.index] = card;
    }
}
