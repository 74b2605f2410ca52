namespace Fenholt.Services;

/// <summary>Stays when its scene is closed, and is called for each scene that opens later.</summary>
public abstract class DontDestroyOnLoadObject : Component
{
    Scene? _previousScene;

    protected override void OnCreated()
    {
        if (Transform.Parent is null) Object.KeepAcrossScenes();
    }

    protected override void OnEnabled()
    {
        _previousScene = World.Scenes.Active;
        World.Scenes.Loaded += Notice;
    }

    protected override void OnDisabled() => World.Scenes.Loaded -= Notice;

    protected virtual void OnNewSceneLoaded(Scene scene, SceneMode mode) { }

    void Notice(Scene scene, SceneMode mode)
    {
        if (scene == _previousScene) return;
        OnNewSceneLoaded(scene, mode);
        _previousScene = scene;
    }
}

/// <summary>Remembers whether the player has switched adverts on or off.</summary>
public sealed class AdsDisableAnalytics : DontDestroyOnLoadObject
{
    IAdsController _adsController = null!;

    /// <summary>The state after the last change. Null before the first one.</summary>
    public bool? IsEnabled { get; private set; }

    [Inject]
    public void Construct(IAdsController adsController)
    {
        _adsController = adsController;
        adsController.EnableStateController.StateChanged += Notice;
    }

    protected override void OnDestroyed() => _adsController.EnableStateController.StateChanged -= Notice;

    void Notice() => IsEnabled = _adsController.EnableStateController.IsEnabled;
}
