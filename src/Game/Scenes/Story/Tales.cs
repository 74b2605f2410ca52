/*
 * Makes the talking spots along the road as scene objects with a zone and the words that belong to
 * it. Build hangs the guide and the legend on the temple itself and returns the others, so the
 * caller has to add only the returned ones. Signposts and the stump pair a range with a
 * SpeechBubble that shows the text. The objects are new at each call, but the lines of the stump
 * and the temple are shared ones from TalesValues.
 */
using static Fenholt.Scenes.TalesValues;

namespace Fenholt.Scenes;

/// <summary>Texts along the road: remarks of the pigs, signposts and legends.</summary>
static class Tales
{
    public static IEnumerable<SceneObject> Build(Temple temple)
    {
        // ShowTutorials is only passed on here; it runs when the legend's conversation ends.
        temple.Object.Children.Add([TempleGuide.Build(temple), Legend(OfTheTemple, then: temple.ShowTutorials)]);
        return
        [
            Gossip(TownValues.InnerLeft, LeavingLeft),
            Gossip(TownValues.InnerRight, LeavingRight),
            Signpost(LeftSign, ToTheGraves),
            Signpost(RightSign, ToTheWilds),
            ShyPig(),
        ];
    }

    /// <summary>Remarks of the pigs in the squad when they leave the town.</summary>
    static SceneObject Gossip(float x, Phrase[] lines) => new("Gossip")
    {
        Position = new(x, Landscape.Ground, 0),
        Layer = CollisionLayers.Zone,
        Components =
        {
            Pieces.Ground(1),
            new PunchlineTriggerZone { _punchlines = [.. lines.Select(static line => new ConversationLine(line))], _timeBetweenLines = 2 },
        },
    };

    static SceneObject Signpost(float x, Phrase words)
    {
        // The range object and the binder below must get this same instance, or the binder would
        // listen to a sensor that no range belongs to.
        var near = new LightWeightSpotRange { layers = [CollisionLayers.Player] };
        var post = Pieces.Range("Signpost", near, width: 5, height: 3);
        var bubble = new SpeechBubble(post.Transform, height: 5.7f);
        post.Transform.LocalPosition = new(x, Landscape.Ground, 0);
        // The picture is mirrored for a negative x: the sign at -64 is flipped, the one at 64 is
        // not.
        post.Components.Add([
            new SpriteRenderer { Picture = "props/signpost", Layer = SortingLayer.Ground, Order = -4, HasRim = true, FlipX = x < 0 },
            new DialogueBinder { _spotRange = near, _dialogueApearer = bubble.Appearer, _dialogueController = bubble.Player, _conversationLine = new(words) },
        ]);
        post.Children.Add(bubble.Box);
        return post;
    }

    /// <summary>The shy pig in the stump talks when the hero comes near.</summary>
    static SceneObject ShyPig()
    {
        var near = new LightWeightSpotRange { layers = [CollisionLayers.Player] };
        var voice = Pieces.Range("ShyVoice", near, width: 14, height: 4);
        var bubble = new SpeechBubble(voice.Transform, height: 6.6f);
        voice.Transform.LocalPosition = new(WildsValues.Stump, Landscape.Ground, 0);
        voice.Add(new TextOverCharacterZone
        {
            playerSpot = near, _dialogueAppearer = bubble.Appearer, _dialoguePlayer = bubble.Player, overHeadTransform = bubble.Place,
            _message = FromTheStump,
        });
        voice.Children.Add(bubble.Box);
        return voice;
    }

    /// <summary>Told when the temple has been rebuilt, and never again after the player has heard it to the end.</summary>
    static SceneObject Legend(ConversationLine[] lines, Action then)
    {
        var near = new LightWeightSpotRange { layers = [CollisionLayers.Player] };
        var place = Pieces.Range("Legend", near, width: 10, height: 4);
        var (zone, once) = (new TriggerZone(), new OnceForAll { name = "Legend" });
        // Restarting stays allowed until onHad turns it off together with the zone.
        var tale = new DialogueToTriggerZoneBinder { _lines = lines, _restartTrigger = true };
        once.onHad.Bind(() =>
        {
            tale._restartTrigger = false;
            zone.SetActive(false);
        });
        // Bound to the end of the conversation, not to its start, so a tale that was broken off
        // does not count as heard.
        tale._callBacksOnConversationEnd.Bind(once.Remember);
        tale._callBacksOnConversationEnd.Bind(then);
        place.Components.Add([zone, tale, once]);
        return place;
    }
}
