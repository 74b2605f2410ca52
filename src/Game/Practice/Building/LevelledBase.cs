namespace Fenholt.Practice;

/// <summary>A simple structure that a better one may replace, once the settlement is further than it is.</summary>
public abstract class LevelledBase : Base
{
    /// <summary>Its drawing.</summary>
    public SceneObject? figure;
    public int level;

    /// <summary>None: this is the best that there is.</summary>
    public SceneObject? levelUpFunc;

    /// <summary>Its drawing looks to the left, where most of the enemies come from.</summary>
    protected override void OnEnabled()
    {
        if (gameManager.TownHallDefLine.Position.X < Position.X) Transform.LocalScale = Transform.LocalScale with { X = -MathF.Abs(Transform.LocalScale.X) };
    }

    protected override void OnFirstRun()
    {
        gameManager.OnNextGameStateLevel += TryActivateLevelUp;
        TryActivateLevelUp();
    }

    protected override void OnDisabled() => gameManager.OnNextGameStateLevel -= TryActivateLevelUp;

    public void TryActivateLevelUp()
    {
        if (level < gameManager.GameStateLevel) levelUpFunc?.SetActive(true);
    }

    protected void GoBehindConstruction()
    {
        foreach (var picture in figure!.GetAllBelow<PictureRenderer>()) (picture.Layer, picture.Order) = (SortingLayer.Ground, -1);
    }
}
