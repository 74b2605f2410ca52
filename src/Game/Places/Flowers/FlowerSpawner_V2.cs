/*
 * Plants flowers in a routine that starts when the field is created, and listens for the death of
 * each one that can be destroyed. _flowersDamageableObjects holds those that stand and _toPlant
 * counts those to come; their sum, Left, is what the day remembers and what decides whether the
 * field is finished. The last death raises AllFlowesDead and then switches off the parent object,
 * which is the whole field.
 */
namespace Fenholt.Places;

/// <summary>Plants a field of dead flowers, one at a time. When all are destroyed, the field disappears for good.</summary>
public sealed class FlowerSpawner_V2 : Component
{
    const float ToFirst = 0.2f;

    public readonly SceneEvent AllFlowesDead = [];

    public required Template deadFlower;

    /// <summary>Names of the flower's looks. The last one is never chosen.</summary>
    public string[] availableSprites = [];
    public int count;
    public float growInterval;
    public float _disableDelay = 5;

    /// <summary>Drawing orders of flowers behind and in front of characters in the field.</summary>
    public int minSpriteOrder;
    public int maxSpriteOrder;

    readonly List<DamageableObject> _flowersDamageableObjects = [];
    FlowerZone _flowerZone = null!;
    Container _diContainer = null!;
    [Inject(Optional = true)] DayMemory? _memory = null;
    int _toPlant;
    bool _hasWarned;

    /// <summary>Flowers that stand or are still to grow.</summary>
    public int Left => _flowersDamageableObjects.Count + _toPlant;

    [Inject]
    void Construct(Container diContainer) => _diContainer = diContainer;

    protected override void OnCreated()
    {
        _flowerZone = Require<FlowerZone>();
        // The remembered number includes flowers still to grow. Of six, with three planted and one
        // of those destroyed, 2 + 3 = 5 come back. The rounded X position is the key, so fields
        // need different ones to be told apart.
        if (_memory?.Recall($"flowers {Position.X:0}", () => [Left]) is [var left]) count = (int)left;
        PopulateFlowers();
    }

    protected override void OnFirstRun()
    {
        // Nothing was left of the field, so it vanishes at once, without the event or the delay.
        if (count == 0) Transform.Parent!.Object.SetActive(false);
    }

    protected override void OnEnabled()
    {
        // The list is empty the first time, because Populate waits before it plants. Later this
        // restores the listeners that OnDisabled removed.
        foreach (var flower in _flowersDamageableObjects) flower.Dead.AddListener(OnBurnableFlowerDead);
    }

    protected override void OnDisabled()
    {
        foreach (var flower in _flowersDamageableObjects) flower.Dead.RemoveListener(OnBurnableFlowerDead);
    }

    /// <summary>Tells the player once that pigs are bitten, if he can see it.</summary>
    public void WarnHero()
    {
        // Without a camera, or with the field beyond the left or right edge, _hasWarned stays
        // false and a later bite tries again.
        if (_hasWarned || World.Drawing.Camera?.WorldToViewport(Position).X is not (> 0 and < 1)) return;
        _hasWarned = true;
        Aside.Say(this, Phrase.Of("hero.flowers-bite"));
    }

    public void PopulateFlowers() => StartRoutine(Populate());

    public void OnBurnableFlowerDead(DamageableObject obj)
    {
        _flowersDamageableObjects.Remove(obj);
        obj.Dead.RemoveListener(OnBurnableFlowerDead);
        // Flowers still to come keep the field alive: if the first of three dies before the second
        // is planted, Left is 2.
        if (Left > 0) return;
        AllFlowesDead.Invoke();
        StartRoutine(SwitchOff());
    }

    IEnumerator<Wait> Populate()
    {
        // Counted before the first wait, so that Left is right from the start.
        _toPlant += count;
        yield return Wait.Seconds(ToFirst);
        for (var i = 0; i < count; i++)
        {
            var place = new Vector3(World.Random.Range(_flowerZone.MinX, _flowerZone.MaxX), World.Random.Range(_flowerZone.MinY, _flowerZone.MaxY), Position.Z);
            var flower = _diContainer.Create(deadFlower, place, parent: Transform).Require<DeadFlower_V2>();
            if (flower.Get<DamageableObject>() is { } mortal)
            {
                mortal.Dead.AddListener(OnBurnableFlowerDead);
                _flowersDamageableObjects.Add(mortal);
            }
            _toPlant--;
            // Max keeps the range valid when there is a single look, which is then chosen. With
            // four looks the index is 0, 1 or 2.
            flower.spriteR.SetLook("Kind", availableSprites[World.Random.Range(0, Math.Max(availableSprites.Length - 1, 1))]);
            // Flowers in the upper half of the zone are drawn behind the characters, those in the
            // lower half in front.
            flower.ChangeSpriteOrder(place.Y > (_flowerZone.MinY + _flowerZone.MaxY) / 2 ? minSpriteOrder : maxSpriteOrder);
            // The random part is added to the interval, so the pause is 1.5 to 2.5 times as long:
            // an interval of 2 gives 3 to 5 seconds.
            yield return Wait.Seconds(growInterval + World.Random.Range(0.5f * growInterval, 1.5f * growInterval));
        }
    }

    IEnumerator<Wait> SwitchOff()
    {
        var field = Transform.Parent!.Object;
        // The collider goes first, so that the field blocks or triggers nothing during the delay.
        field.Require<Collider>().Enabled = false;
        yield return Wait.Seconds(_disableDelay);
        field.SetActive(false);
    }
}
