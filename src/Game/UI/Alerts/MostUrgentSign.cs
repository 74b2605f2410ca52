namespace Fenholt.UI;

/// <summary>Several signs share a place: what is shown for the shortest time covers the others, which come back after it.</summary>
public sealed class MostUrgentSign : Component
{
    /// <summary>The most urgent first.</summary>
    public Image[] signs = [];

    /// <summary>A sign that blinks keeps its place while it cannot be seen.</summary>
    public float patience = 0.3f;

    int _shown;
    double _lastSeen;

    protected override void OnLateFrame()
    {
        var urgent = Array.FindIndex(signs, static sign => sign.Color.A > 0.02f);
        if (urgent < 0 || urgent > _shown && World.Time.Now - _lastSeen < patience) return;
        (_shown, _lastSeen) = (urgent, World.Time.Now);
        for (var i = 0; i < signs.Length; i++) signs[i].Enabled = i == _shown;
    }
}
