namespace Fenholt.Places;

/// <summary>Plays one of its idle clips from time to time.</summary>
public sealed class Caravan_Merchant : CaravanMember
{
    static readonly int s_idleNumber = Animator.HashOf("IdleNumber");

    public Animator anim = null!;
    public int minIdleAnimTransitionTime = 5;
    public int maxIdleAnimTransitionTime = 10;

    float _nextIdleIn;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _nextIdleIn = NextPause();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if ((_nextIdleIn -= World.Time.Delta) > 0) return;
        _nextIdleIn = NextPause();
        anim.SetInt(s_idleNumber, World.Random.Range(0, 2));
    }

    /// <summary>Called at the end of an idle clip.</summary>
    public void StopIdleAnimation() => anim.SetInt(s_idleNumber, -1);

    int NextPause() => World.Random.Range(minIdleAnimTransitionTime, maxIdleAnimTransitionTime);
}
