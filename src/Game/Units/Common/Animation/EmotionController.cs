/*
 * Blends emotions by moving the weights of animator layers over several frames. EmotionPlay stops
 * the running fades, then starts one routine for each listed emotion: the chosen one goes to its
 * weight and the others to 0.
 */
namespace Fenholt.Units;

/// <summary>Shows one of a figure's emotions, each a layer of its animator, while the others fade.</summary>
public sealed class EmotionController : Component
{
    public string[] emotions = [];
    public required Animator anim;

    public void EmotionPlay(string name) => EmotionPlay(name, time: 0.2f, weight: 1);

    public void EmotionPlay(string name, float time, float weight)
    {
        // A repeated call for an emotion that is fully shown must not start its fade again.
        if (Shows(name, weight)) return;
        // Otherwise an older fade would go on writing to the same layers as the new one.
        StopAllRoutines();
        foreach (var emotion in emotions)
            if (emotion != name)
                StartRoutine(PlayEmotion(emotion, time, 0));
        StartRoutine(PlayEmotion(name, time, weight));
    }

    bool Shows(string name, float weight)
    {
        foreach (var emotion in emotions)
            if (GetWeight(emotion) != (emotion == name ? weight : 0))
                return false;
        return true;
    }

    public void SetWeight(string layer, float weight) => anim.SetLayerWeight(anim.LayerIndex(layer), weight);
    public float GetWeight(string layer) => anim.GetLayerWeight(anim.LayerIndex(layer));

    public IEnumerator<Wait> PlayEmotion(string layer, float time, float target)
    {
        var from = GetWeight(layer);
        if (from <= target) from = 0;
        for (var passed = 0f; passed < time;)
        {
            passed += World.Time.Delta;
            yield return Wait.NextFrame;
            // The cap makes the last step land exactly on the target, as 0.21 of 0.2 seconds
            // counts as 1. The exact comparison in Shows relies on this.
            SetWeight(layer, float.Lerp(from, target, MathF.Min(passed / time, 1)));
        }
    }
}
