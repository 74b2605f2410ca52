namespace Fenholt.Places;

/// <summary>Coins that hop out onto the ground, one after the other.</summary>
public sealed class Treasure : Component
{
    const float Interval = 0.1f, SoundDelay = 0.4f;
    const float JumpPower = 2, JumpTime = 0.8f, JumpDecreaser = 0.6f;
    const int Jumps = 3;

    public Template? coin;
    public float spread = 3;
    public AudioManager voice = null!;
    public AudioPool sound = null!;

    Container _container = null!;

    [Inject]
    void Construct(Container container) => _container = container;

    public void Pour(int count) => StartRoutine(DropAll(count));

    IEnumerator<Wait> DropAll(int count)
    {
        for (var i = 0; i < count && coin is not null; i++)
        {
            var place = Position with { Y = GameManager.groundLevel };
            voice.PlayAudio(sound.RandomClip, SoundDelay);
            _container.Create(coin, place).Transform
                .DoCascadeJump(place with { X = place.X + World.Random.Range(-spread, spread) }, Jumps, JumpPower, JumpTime, JumpDecreaser, Ease.InSine);
            yield return Wait.Seconds(Interval);
        }
    }
}
