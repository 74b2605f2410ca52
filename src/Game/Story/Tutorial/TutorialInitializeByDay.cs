namespace Fenholt.Story;

/// <summary>The lessons of one day. The first of them begins with the scene, if it has to.</summary>
public sealed class TutorialInitializeByDay
{
    public required int dayID { get; init; }

    /// <summary>What stands in the world for them.</summary>
    public required SceneObject m_Object { get; init; }

    /// <summary>What they show on the screen.</summary>
    public SceneObject? m_Object_Canvas { get; init; }
    public required TutorialState[] States { get; init; }

    public void Initialize(int today, TutorialManager manager)
    {
        m_Object.SetActive(dayID == today);
        m_Object_Canvas?.SetActive(dayID == today);
        if (dayID != today) return;
        foreach (var state in States)
        {
            state.currentDayID = today;
            state.Init(manager, manager.UIElements);
        }
    }
}
