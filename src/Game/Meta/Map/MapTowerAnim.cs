namespace Fenholt.Meta;

/// <summary>The mill on the map: its blades rotate, and the text beside it moves up and down.</summary>
public sealed class MapTowerAnim : Component
{
    public required UIRect blades;
    public required UIRect textToStart;
    public float speedBlades = 2;

    protected override void OnFirstRun()
    {
        blades.Transform.TurnTo(360, speedBlades, TurnWay.Full).Eased(Ease.Linear).Forever();
        RectMove.DOMoveUpDown(textToStart, duration: 3, distance: 17, loop: true, Ease.Linear);
    }
}
