namespace Fenholt.Scenes;

/// <summary>The end of the story. While the moon is red, a voice calls the hero into the hole.</summary>
sealed class Ending
{
    /// <summary>The arrow must not cover the sign above the hole.</summary>
    static readonly Vector2 s_besideWords = new(-2, 4.5f);

    public Ending(Chamber hole)
    {
        var quest = new QuestConfiguration("go down into the hole", Phrase.Of("end.quest"));
        var fight = hole.Root.GetBelow<HoleDungeonController>()!;
        var way = new RoomDestination
        {
            _pointerOffset = s_besideWords, door = new(DepthsValues.Hole, Landscape.Ground, 0), inside = fight.unitAppearPoint.Position,
        };
        Enabler = new()
        {
            _thanksForPlayingView = GameOverWindow.Template,
            // Short, because a village without walls does not hold out for long.
            _secondsBeforeLastQuestStart = 12,
            _homeEnds = 43,
            _holePlayerSpot = new() { layers = [CollisionLayers.Player] }, hole = fight,
            _conversationLines_Chief = [ConversationLine.Of(Phrase.Of("end.call")), ConversationLine.Of(Phrase.Of("end.farewell-of-elder"))],
            _linesAfterFight = [ConversationLine.Of(Phrase.Of("end.call-after-fight")), ConversationLine.Of(Phrase.Of("end.farewell-after-fight"))],
            _lastChiefQuestUtilities = new() { _quests = [quest], _questDestinations = [way] },
        };
        var sign = hole.Entrance.GetBelow<WorldText>(includeInactive: true)!;
        Enabler.onCall.Bind(() => sign.Phrase = Phrase.Of("way.last-word"));
        hole.Root.Children.Add(Pieces.Range("End", Enabler._holePlayerSpot, DepthsValues.HoleWidth, height: 6));
        Root = new("Ending")
        {
            Active = false,
            Components = { Enabler, Enabler._lastChiefQuestUtilities },
            Children = { Beacon(), new SceneObject("Way into the hole") { Components = { way } } },
        };
    }

    public DemoEndSequenceEnabler Enabler { get; }
    public SceneObject Root { get; }

    /// <summary>A light above the hole that is visible from far away.</summary>
    static SceneObject Beacon() => new("Beacon")
    {
        Active = false,
        Position = new(DepthsValues.Hole, Landscape.Ground, 0),
        Components =
        {
            new PointLight { Color = new(1.3f, 0.5f, 0.6f), OuterRadius = 12, Air = 0.25f },
            new ParticleSystem
            {
                Picture = "effects/particles/star", Layer = SortingLayer.Ground, Order = 2, Rate = 16, Life = (1.5f, 3), Size = (0.15f, 0.45f), Speed = (2, 6),
                Direction = (84, 96), Area = new(1.6f, 0.3f), Lit = 0, Additive = 0.5f, StartColor = Color.Hex("#ff9a8a"),
            },
        },
    };
}
