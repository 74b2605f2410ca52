/*
 * Defines the three quests of the vampire hunt and the places they lead to. Steps gives them in
 * order: find the crypt, strike, then kill with a stake. The first two lead to the crypt, while
 * the last uses a destination that also knows the way to the stake and to the temple. The
 * constructor ties the text of the last quest to what that destination reports.
 */
namespace Fenholt.Scenes;

/// <summary>The quests about the vampires of the crypt, from the first rumour to the last stake.</summary>
public sealed class Hunt
{
    /// <summary>
    /// Both ways into the crypt use these two points, so a change here moves them together.
    /// </summary>
    static readonly Vector3 s_door = new(DepthsValues.VampireCrypt, Landscape.Ground + 3, 0), s_sign = new(DepthsValues.VampireSign, DepthsValues.Floor, 0);

    readonly StakeDestination _toStake = new()
    {
        _pointerOffset = new(0, 5), door = s_door, inside = s_sign,
        stake = new() { door = new(DepthsValues.Hole, Landscape.Ground + 3, 0), inside = new(DepthsValues.HoleMound, DepthsValues.Floor, 0) },
        temple = QuestBoard.Place(HarvestValues.TemplePlace, 9).Require<QuestDestination>(),
    };

    public Hunt()
    {
        Stake.IsObvious = () => _toStake.HasStake;
        // Evaluated on each call. A found stake goes before a monk: with both, the text is about
        // the stake, and with neither it is null.
        Stake.OtherDescription = () =>
            _toStake.HasStake ? Phrase.Of("crypt.task.stake-found") : _toStake.HasMonk ? Phrase.Of("crypt.task.monk") : null;
        _toStake.quest = Stake;
        // Destinations are components, so each needs an object here. The temple's place already
        // has one.
        Roots =
        [
            new("Way to the crypt") { Components = { ToCrypt } }, new("Way to the vampires") { Components = { _toStake } },
            new("Way to the stake") { Components = { _toStake.stake } }, _toStake.temple.Object,
        ];
    }

    /// <summary>Points to the temple, because a monk can also kill the vampires.</summary>
    public IndependentQuestPointer? SecondArrow { set => _toStake.toTemple = value; }

    public QuestConfiguration Find { get; } = new("find the crypt", Phrase.Of("hunt.find"))
    {
        ConversationLines = [ConversationLine.Of(Phrase.Of("hunt.find-asked")), ConversationLine.Of(Phrase.Of("hunt.find-way"))],
    };

    public QuestConfiguration Strike { get; } = new("try to kill the vampires", Phrase.Of("crypt.task.strike"))
    {
        Speaker = MajorDialogueBox.Speaker.Hero, ConversationLines = [ConversationLine.Of(Phrase.Of("hunt.strike-asked"))],
    };

    public QuestConfiguration Stake { get; } = new("kill the vampires", Phrase.Of("crypt.task.stake"))
    {
        Speaker = MajorDialogueBox.Speaker.Hero,
        ConversationLines = [ConversationLine.Of(Phrase.Of("crypt.they-get-up.2")), ConversationLine.Of(Phrase.Of("hunt.monk-asked"))],
    };

    /// <summary>
    /// Each read makes a new array, but the quests and destinations in it stay the same objects.
    /// </summary>
    public Errand[] Steps => [new(Find, ToCrypt), new(Strike, ToCrypt), new(Stake, _toStake)];
    public IReadOnlyList<SceneObject> Roots { get; }
    public CryptDestination ToCrypt { get; } = new() { _pointerOffset = new(0, 5), door = s_door, inside = s_sign };
}
