/*
 * Pays out the coins counted in _left: one per interval during play, or the rest at once before
 * the player leaves. Pour adds to the count and starts the routine, and Drop takes one off for
 * each coin. IsTaken blocks a second Pour unless the treasure is refilled.
 */
namespace Fenholt.Places;

/// <summary>Drops coins on the ground one after another, once a day even if the player leaves the day and returns.</summary>
public sealed class Treasure : Component
{
    const float Interval = 0.1f, SoundDelay = 0.4f;
    const float JumpPower = 2, JumpTime = 0.8f, JumpDecreaser = 0.6f;
    const int Jumps = 3;

    public Template? coin;
    public float spread = 3;

    /// <summary>Can be filled again, so it is never marked as taken.</summary>
    public bool isRefilled;
    public required AudioManager voice;
    public required AudioPool sound;

    Container _container = null!;
    DayMemory? _memory;
    int _left;

    public bool IsTaken { get; private set; }

    [Inject]
    void Construct(Container container) => _container = container;

    [Inject(Optional = true)]
    void Remember(DayMemory? memory)
    {
        _memory = memory;
        memory?.EndBeforeLeaving(() => _left > 0, DropRest);
    }

    protected override void OnCreated() => IsTaken = !isRefilled && _memory.IsTaken(Object, () => IsTaken);

    public void Pour(int count)
    {
        if (IsTaken) return;
        IsTaken = !isRefilled;
        // Added, not assigned: 5 poured while 3 are left make 8. Both routines then draw on the
        // same count, and each stops when it reaches 0.
        _left += count;
        StartRoutine(DropAll());
    }

    IEnumerator<Wait> DropAll()
    {
        while (_left > 0)
        {
            Drop();
            yield return Wait.Seconds(Interval);
        }
    }

    void DropRest()
    {
        while (_left > 0) Drop();
    }

    void Drop()
    {
        // Counted down before the check for a missing coin, because DropRest would otherwise loop
        // forever.
        _left--;
        if (coin is null) return;
        var place = Position with { Y = GameManager.groundLevel };
        voice.PlayAudio(sound.RandomClip, SoundDelay);
        var piece = _container.Create(coin, place);
        // 0.8 * 0.6 makes a delay of 0.48 seconds.
        piece.Get<Resource>()?.SetPickUpDelay(JumpTime * JumpDecreaser);
        piece.Transform.DoCascadeJump(
            place with { X = place.X + World.Random.Range(-spread, spread) }, Jumps, JumpPower, JumpTime, JumpDecreaser, Ease.InSine);
    }
}
