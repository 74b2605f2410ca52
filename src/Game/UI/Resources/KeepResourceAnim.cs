namespace Fenholt.UI;

/// <summary>The animation of one gain: icons appear in the middle and fly to their counter, even while the game is paused.</summary>
public sealed class KeepResourceAnim : Component
{
    const int SpawnsASound = 6, ArrivalsASound = 3;
    const float PopSeconds = 0.2f, SettleSeconds = 0.1f, FlightSeconds = 0.4f, FlightDelay = 0.05f, PulseSeconds = 0.15f;

    /// <summary>Seconds from the end of the routine until the last icon has reached its counter.</summary>
    public const float LastFlightSeconds = FlightDelay + FlightSeconds;

    readonly List<UIRect> _spawnedRes = [];
    int _count;
    UserInterface _userInterface = null!;
    SoundsPlayer _soundsPlayer = null!;
    Action? _onEndMove;

    /// <param name="onEndMove">Called when each icon arrives.</param>
    public void Initialize(int count, UserInterface userInterface, SoundsPlayer soundsPlayer, Action? onEndMove) =>
        (_count, _userInterface, _soundsPlayer, _onEndMove) = (count, userInterface, soundsPlayer, onEndMove);

    public IEnumerator<Wait> CreateResAndPlay(ResourceConfig config, SceneObject parent, bool singleRes)
    {
        var random = World.Random;
        for (var i = 0; i < _count; i++)
        {
            Spawn(config, parent, singleRes);
            if (i % SpawnsASound == 0) _soundsPlayer.PlayOneTime(config.SpawnedSounds);
            yield return Wait.RealSeconds(config.SpawnDelay / random.Range(1, 3));
        }
        if (_count <= 0) yield return Wait.RealSeconds(0.25f);
        else yield return Wait.RealSeconds(config.MoveDelay / random.Range(1, 4));
        for (var i = 0; i < _spawnedRes.Count; i++)
        {
            Launch(_spawnedRes[i], config, hasSound: i % ArrivalsASound == 0);
            yield return Wait.RealSeconds(config.MoveDelay / random.Range(1, 4));
        }
        Destroy();
    }

    void Spawn(ResourceConfig config, SceneObject parent, bool singleRes)
    {
        var icon = config.CreateUIImage(parent);
        icon.AnchoredPosition = config.GetSpawnRange(World.Random, singleRes);
        icon.Transform.LocalScale = Vector3.Zero;
        icon.Transform.ScaleTo(1.1f, PopSeconds).Eased(Ease.InOutCubic).Unscaled();
        icon.Transform.ScaleTo(new Vector3(0.85f, 0.85f, 1), SettleSeconds).Eased(Ease.InOutCubic).After(PopSeconds).Unscaled();
        _spawnedRes.Add(icon);
    }

    void Launch(UIRect icon, ResourceConfig config, bool hasSound)
    {
        if (_userInterface.FindIconByType(config.ResourceType)?.IconRect is not { } target)
        {
            _onEndMove?.Invoke();
            icon.Object.Destroy();
            return;
        }
        icon.Transform.ScaleTo(1, FlightSeconds).Eased(Ease.InSine).After(PopSeconds).Unscaled();
        icon.Transform.MoveTo(target.Transform.Position, FlightSeconds).Eased(Ease.InBack).After(FlightDelay).Unscaled().OnComplete(() =>
        {
            if (hasSound) _soundsPlayer.PlayOneTime(config.CollectedSounds);
            // Back to full size, not to the size that the animation of another icon has given it at this moment.
            RectScale.DOSinglePulsoSharp(target, 2 * PulseSeconds, Vector2.One, new Vector2(1.05f), icon.Object.Destroy).Unscaled();
            _onEndMove?.Invoke();
            icon.Object.SetActive(false);
        });
    }
}
