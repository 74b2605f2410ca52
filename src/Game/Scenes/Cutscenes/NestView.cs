/*
 * Places an invisible line before the first cocoons that starts a short cutscene when it is
 * touched. Build connects the line, the shared cutscene screen and the memory of having seen the
 * view; BuildScene makes the camera that the timeline switches on. When the view stops, the news
 * is queued and the view is remembered, which keeps the line away from then on.
 */
using static Fenholt.Scenes.NestViewValues;

namespace Fenholt.Scenes;

/// <summary>A short view of the first spider cocoons, when the hero comes near for the first time.</summary>
static class NestView
{
    static readonly Template s_scene = new("NestView", BuildScene);

    public static SceneObject Build(CutsceneScreen screen, AlertsQueueHolder alerts)
    {
        var (controller, provider) = (new CutsceneController { _cutsceneTemplate = s_scene }, new CutsceneControllerEventsProvider());
        // Disables the line after the first time.
        var touch = new ObjectCollidersActiveController();
        var line = new SceneObject("Line")
        {
            Position = new(-SeenFrom, 0, 0),
            Layer = CollisionLayers.Zone,
            Components =
            {
                new BoxCollider { IsTrigger = true, Center = new(0, 2, 0), Size = new(1, 4, 1) },
                new CutsceneControllerTriggerStarter { _cutsceneController = controller },
                touch,
            },
        };
        // The line is removed through onHad, so the same path serves a view seen now and one
        // remembered from before.
        var once = new OnceForAll { name = "View of the nest", onHad = { () => line.SetActive(false) } };
        provider.Stopped.Bind(_ =>
        {
            alerts.QueueAlert(News);
            once.Remember();
        });
        // The collider is switched off on play and, with _changeStateOnStop false, stays off, so
        // the hero can't start the view again by crossing the line.
        return new("NestView")
        {
            Position = new(WildsValues.Cocoons[0], Landscape.Ground, 0),
            Components =
            {
                screen.Beside(controller, provider), once,
                new OnDirectorEventComponentsActivator { _components = [touch], _disabledOnPlay = true, _changeStateOnStop = false },
                // At night the view would be dangerous.
                new TimedAction { OnDusk = { () => line.SetActive(false) } },
            },
            Children = { line },
        };
    }

    static SceneObject BuildScene()
    {
        // Inactive until its track begins. Ground is subtracted from the height because the object
        // from Build already stands at that height.
        var eye = new SceneObject("Eye")
        {
            Active = false,
            Position = new(0, Landscape.EyeHeight - Landscape.Ground - LooksDown, -Camera.UsualDistance),
            Components = { new VirtualCamera { Priority = AboveAllDoors, FieldOfView = Closer } },
        };
        // The eye is active for 3.2 of the 4.2 seconds. The last second is left for the camera's
        // way back.
        return new() { Components = { new PlayableDirector { Timeline = new(Lasts) { new ActivationTrack(eye, 0, LooksUntil) } } }, Children = { eye } };
    }
}
