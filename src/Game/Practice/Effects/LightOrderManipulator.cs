/*
 * Passes a requested order on to the light that OnCreated has fetched.
 */
namespace Fenholt.Practice;

public sealed class LightOrderManipulator : Component
{
    SceneLight _light = null!;

    protected override void OnCreated() => _light = Require<SceneLight>();

    public void ChangeLightOrder(int order) => _light.Order = order;
}
