namespace Fenholt.UI;

/// <summary>Shows the most urgent of several signs that share a place. The others return after it.</summary>
public sealed class MostUrgentSign : Component
{
    /// <summary>The most urgent first.</summary>
    public Image[] signs = [];

    /// <summary>Seconds for which a blinking sign keeps the place while it is invisible.</summary>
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
