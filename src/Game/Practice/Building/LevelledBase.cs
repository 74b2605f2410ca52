namespace Fenholt.Practice;

/// <summary>A simple structure that can be replaced by a better one when the settlement has reached a higher level.</summary>
public abstract class LevelledBase : Base
{
    /// <summary>The objects that draw it.</summary>
    public SceneObject? figure;
    public int level;

    /// <summary>Null: there is no better one.</summary>
    public SceneObject? levelUpFunc;

    /// <summary>The drawing faces left, so it is mirrored on the right side of the town hall.</summary>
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
