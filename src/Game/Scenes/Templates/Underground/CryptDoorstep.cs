using static Fenholt.Scenes.DepthsValues;

namespace Fenholt.Scenes;

/// <summary>The surface above the vampires' crypt, with its door, the engineer who can open it, and guards.</summary>
static class CryptDoorstep
{
    public static IEnumerable<SceneObject> Build(Chamber chamber)
    {
        var crypt = Templates.Crypt.Build();
        crypt.Transform.LocalPosition = new(VampireCrypt, Landscape.Ground, 0);
        crypt.Require<Crypt>().door = chamber.Exit;
        chamber.Entrance.Active = false;
        var marker = new BoxCollider { Size = new(14, 1, 1), Enabled = false };
        var ground = new BoxColliderSegmentProvider { segmentMarker = marker };
        crypt.Components.Add([marker, ground, new ObstacleRegistrar { segmentProvider = ground }]);
        var (engineer, offer) = Engineer();
        crypt.Require<Crypt>().signs.Add(offer);
        return [crypt, engineer, offer, .. Watch(chamber.Root.GetBelow<WaveMaster>(includeInactive: true)!)];
    }

    static (SceneObject Pig, SceneObject Offer) Engineer()
    {
        var engineer = Trades.Of(DataStrings.Units.Engineer).Pig.Build();
        var unit = engineer.Require<UnitObject>();
        unit.blockRecruitCountChange = true;
        engineer.Transform.LocalPosition = new(VampireCrypt + 6, Landscape.Ground, 0);
        var near = new LightWeightSpotRange { layers = [CollisionLayers.Player] };
        var offer = Pieces.Range("Offer", near, width: 14, height: 4);
        offer.Transform.LocalPosition = new(VampireCrypt + 4, Landscape.Ground, 0);
        var mouth = engineer.Require<PunchlineController>();
        offer.Add(new DialogueBinder
        {
            _spotRange = near, _dialogueApearer = mouth._dialogueAppearer, _dialogueController = mouth._dialoguePlayer, _conversationLine = EngineersOffer,
        });
        engineer.Add(new WaitsToJoin { unit = unit, unitType = DataStrings.Units.Engineer, offer = offer });
        return (engineer, offer);
    }

    /// <summary>The guards appear once a day. The hero triggers them near the engineer, so that he can protect him.</summary>
    static SceneObject[] Watch(WaveMaster guards)
    {
        var (left, right) = (Post(-9), Post(3));
        (guards.leftSpawnPoint, guards.rightSpawnPoint) = (left.Transform, right.Transform);
        var path = Pieces.Range("Watch", new LightWeightSpotRange { layers = [CollisionLayers.Player] }, width: 4, height: 4);
        path.Add(new GreenFogZombiesTrigger { fogWave = AtCryptDoor, waveMaster = guards });
        path.Transform.LocalPosition = new(VampireCrypt + 9, Landscape.Ground, 0);
        return [left, right, path];

        static SceneObject Post(float x) => new("Post") { Position = new(VampireCrypt + x, Landscape.Ground, 0) };
    }
}
