/*
 * Gives monks their own controller type; MeleeAnimationController supplies the behaviour.
 */
namespace Fenholt.Units;

public sealed class MonkAnimationController : MeleeAnimationController;
