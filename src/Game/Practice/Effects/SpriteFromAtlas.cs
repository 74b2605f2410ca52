namespace Fenholt.Practice;

/// <summary>Takes its picture from a file with several, and hides it while it is far outside the screen.</summary>
public sealed class SpriteFromAtlas : Component
{
    const float CheckPause = 1;

    /// <summary>A file of the art library. Null: the renderer keeps its picture.</summary>
    public string? atlas;

    /// <summary>If empty, the part with the name of the renderer's picture is used.</summary>
    public string spriteName = "";
    public bool cullOffScreen = true;

    SpriteRenderer _renderer = null!;

    protected override void OnFirstRun()
    {
        if (atlas is null) return;
        _renderer = Require<SpriteRenderer>();
        if (TakeSprite() && cullOffScreen) StartRoutine(HideOffScreen());
    }

    public void ShowVisuals()
    {
        _renderer = Require<SpriteRenderer>();
        if (atlas is not null) TakeSprite();
    }

    public void HideVisuals()
    {
        _renderer = Require<SpriteRenderer>();
        _renderer.Sprite = null;
    }

    bool TakeSprite()
    {
        var name = spriteName.Length > 0 ? spriteName : _renderer.Sprite?.Name.Split('/')[^1];
        if (name is null || World.Drawing.Art?.File(atlas!).Find(name) is not { } part) return spriteName.Length == 0;
        _renderer.Sprite = part.Sprite;
        return true;
    }

    IEnumerator<Wait> HideOffScreen()
    {
        while (true)
        {
            if (World.Drawing.Camera is { } camera) _renderer.Enabled = !IsOffScreen(camera);
            yield return Wait.Seconds(CheckPause);
        }
    }

    /// <summary>Whether it is more than half a screen beyond the edge.</summary>
    bool IsOffScreen(Camera camera)
    {
        var (bounds, z) = (_renderer.Bounds, Position.Z);
        var max = camera.WorldToViewport(new(bounds.MaxX, bounds.MaxY, z));
        var min = camera.WorldToViewport(new(bounds.MinX, bounds.MinY, z));
        return max.Y < -0.5f || min.Y > 1.5f || max.X < -0.5f || min.X > 1.5f;
    }
}
