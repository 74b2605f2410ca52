namespace Fenholt.Effects;

/// <summary>Moves its sounds to the hero's position, where they continue when his death stops all others.</summary>
public sealed class GlobalAudio : Component
{
    protected override void OnFirstRun() => StartRoutine(FollowListener());

    IEnumerator<Wait> FollowListener()
    {
        yield return Wait.EndOfFrame;
        if (Object.Scene!.Find<Player>()?.Object.GetBelow<AudioListener>() is not { } listener) yield break;
        Position = listener.Position;
        Transform.Parent = listener.Transform;
    }
}
