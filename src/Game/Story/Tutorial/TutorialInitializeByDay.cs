namespace Fenholt.Story;

/// <summary>The lessons of one day. If necessary, the first one starts with the scene.</summary>
public sealed class TutorialInitializeByDay
{
    public required int dayID { get; init; }

    /// <summary>The lessons' objects in the world.</summary>
    public required SceneObject m_Object { get; init; }

    /// <summary>The lessons' objects on the screen.</summary>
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
