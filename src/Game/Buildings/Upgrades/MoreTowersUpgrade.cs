/*
 * Activates the listed places before the base class raises onUpgrade, so its listeners find them
 * already active.
 */
namespace Fenholt.Buildings;

/// <summary>Allows towers in further places.</summary>
public sealed class MoreTowersUpgrade : UpgradeHolder
{
    public SceneObject[] _towersBuildPlaces = [];

    public override void Upgrade()
    {
        Show();
        base.Upgrade();
    }

    public void Show()
    {
        foreach (var place in _towersBuildPlaces) place.SetActive(true);
    }
}
