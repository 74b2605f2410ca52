/*
 * Adds up game time and sets the blink trigger whenever the interval has passed.
 */
namespace Fenholt.Units;

/// <summary>Lets a figure blink now and then.</summary>
public sealed class BlinkAnimaton : Component
{
    public string blinkTrigger = "Blink";
    public bool blinkPeriodicaly = true;
    public float blinkInterval = 3;

    readonly Timer _timer = new();
    Animator _anim = null!;

    protected override void OnCreated()
    {
        _anim = Require<Animator>();
        _timer.Start();
    }

    protected override void OnFrame()
    {
        // The timer stands still while this is off and later goes on from the time it had reached.
        if (!blinkPeriodicaly) return;
        _timer.Evaluate(World.Time.Delta);
        if (_timer.ElapsedTime < blinkInterval) return;
        Blink();
        // Without the restart, the figure would blink again on each following frame.
        _timer.Restart();
    }

    public void Blink() => _anim.SetTrigger(blinkTrigger);
}
