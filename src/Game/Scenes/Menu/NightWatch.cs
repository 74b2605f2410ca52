/*
 * Makes a figure patrol along X for as long as its routine runs: rest, turn, walk to the far end
 * and rest again, with the walk animation on only during the move.
 */
namespace Fenholt.Scenes;

/// <summary>Walks to and fro between two places, with a pause at each.</summary>
public sealed class NightWatch : Component
{
    public float left, right;
    public float speed = 1.7f;
    public float rest = 5;

    Animator _animator = null!;

    protected override void OnFirstRun()
    {
        _animator = Require<Animator>();
        StartRoutine(Watch());
    }

    IEnumerator<Wait> Watch()
    {
        while (true)
        {
            yield return Wait.Seconds(rest);
            // Left of the right end it heads right, otherwise left, so a figure placed midway goes
            // right first.
            var goesRight = Position.X < right;
            var goal = goesRight ? right : left;
            var size = MathF.Abs(Transform.LocalScale.X);
            Transform.LocalScale = Transform.LocalScale with { X = goesRight ? size : -size };
            _animator.SetBool("Walk", true);
            // The time is distance over speed: 3.4 units at 1.7 take 2 seconds.
            yield return Wait.For(Transform.MoveXTo(goal, MathF.Abs(goal - Position.X) / speed).Eased(Ease.Linear));
            _animator.SetBool("Walk", false);
        }
    }
}
