namespace Fenholt.Scenes;

/// <summary>How the story ends: while the moon is red something calls from the hole, and whoever goes down hears a word of thanks.</summary>
sealed class Ending
{
    /// <summary>Whoever calls from the hole can be read below the arrow.</summary>
    const float AboveWords = 7;

    public Ending()
    {
        var mouth = QuestBoard.Place(DepthsValues.Hole, AboveWords);
        var quest = new QuestConfiguration("go down into the hole", Phrase.Of("end.quest"));
        Enabler = new()
        {
            _thanksForPlayingView = GameOverWindow.Template,
            _holePlayerSpot = new() { layers = [CollisionLayers.Player] },
            _conversationLines_Chief = [ConversationLine.Of(Phrase.Of("end.call")), ConversationLine.Of(Phrase.Of("end.farewell-of-elder"))],
            _linesAfterFight = [ConversationLine.Of(Phrase.Of("end.call-after-fight")), ConversationLine.Of(Phrase.Of("end.farewell-after-fight"))],
            _lastChiefQuestUtilities = new() { _quests = [quest], _questDestinations = [mouth.Require<QuestDestination>()] },
        };
        Spot = Pieces.Range("End", Enabler._holePlayerSpot, DepthsValues.HoleWidth, height: 6);
        Root = new("Ending") { Active = false, Components = { Enabler, Enabler._lastChiefQuestUtilities }, Children = { Beacon(), mouth } };
    }

    public DemoEndSequenceEnabler Enabler { get; }

    /// <summary>For the floor of the hole.</summary>
    public SceneObject Spot { get; }
    public SceneObject Root { get; }

    /// <summary>A light climbs out of the hole, to be seen from afar.</summary>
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
