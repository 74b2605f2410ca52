namespace Fenholt.Buildings;

/// <summary>Lets the parts of a heap pop up one after another whenever it is shown.</summary>
public sealed class HeapInitialization : Component
{
    public List<SceneObject> objectsToInitialize = [];
    public float objectAppearInterval = 0.12f;
    public float jumpTime = 0.4f;
    public float jumpForce = 0.8f;
    public float scaleFactor = 0.3f;
    public Ease ease = Ease.OutQuad;

    protected override void OnEnabled()
    {
        foreach (var part in objectsToInitialize) part.SetActive(false);
        StartRoutine(Appear());
    }

    IEnumerator<Wait> Appear()
    {
        foreach (var part in objectsToInitialize)
        {
            // Some parts may already be gathered when the player returns to the day.
            if (part.Get<GatherRes>() is { } gathered && !gathered.gather.resources.Contains(gathered)) continue;
            part.SetActive(true);
            part.Transform.PunchScale(new(scaleFactor), jumpTime, vibrato: 10, elasticity: 1);
            part.Transform.JumpTo(part.Transform.Position, jumpForce, jumpTime).Eased(ease);
            yield return Wait.Seconds(objectAppearInterval);
        }
    }
}
