/*
 * Returns the injected player's transform, or null before the injection.
 */
namespace Fenholt.Story;

public sealed class PlayerTransformProvider : TransformProvider
{
    Player? _player;

    [Inject]
    void Construct(Player player) => _player = player;

    public override Transform? GetTransform() => _player?.Transform;
}
