namespace Fenholt.Meta;

/// <summary>Creates the cards of the perk table.</summary>
public sealed class PerkSpawner : Component
{
    const float Height = 50, SecondsToLookAround = 0.25f;

    public required Template skillCardPrefab;
    public float cardSpawnDuration = 0.05f;
    public required UIRect spawnParent;
    public AudioSource? audioSource;
    public SoundProvider? spawnClip;

    Container _container = null!;

    /// <summary>The cards by place, from the left. Bought cards stay in the list until the next deal.</summary>
    public PerkCard?[] SpawnedCards { get; } = new PerkCard?[PerkTable.Places];

    [Inject]
    public void Construct(Container container) => _container = container;

    /// <summary>Creates the cards face down, one after another. Locked cards are already there.</summary>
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

    /// <param name="isOpen">Whether the player has already seen it.</param>
    public void CreateCard(PerkCardInfo cardInfo, PerkTable table, bool isOpen)
    {
        var card = _container.Create(skillCardPrefab, parent: spawnParent.Transform).Require<PerkCard>();
        card.Object.Require<UIRect>().AnchoredPosition = new(cardInfo.positionX, Height);
        card.InitCard(cardInfo, table, isOpen);
        SpawnedCards[cardInfo.index] = card;
    }
}
