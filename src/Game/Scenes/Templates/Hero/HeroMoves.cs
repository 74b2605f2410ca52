/*
 * Defines the animation controllers for the hero and for the mark above his head. Game code sets
 * the bools, triggers and floats, and the transitions decide what plays. Most actions are split in
 * two: Step takes the legs of a clip for the base layer, and Arms takes the rest for the Arms
 * layer. The same trigger starts both halves, so their conditions must be kept in agreement.
 */
namespace Fenholt.Scenes;

/// <summary>
/// The hero's animations. The base layer moves his legs and follows his speed. Separate layers for the arms and the torch play on top. Attacks
/// include a step, which the legs only make while he stands still.
/// </summary>
static class HeroMoves
{
    /// <summary>
    /// The dividing line between the base layer and the Arms layer. Step keeps these parts of a
    /// clip and Arms removes them, so together they show the whole clip.
    /// </summary>
    static readonly string[] s_legs = ["leg-front", "leg-back"];
    /// <summary>
    /// The tired walk without its legs, so that the Weariness layer leaves the pace to Run and
    /// Sprint below it.
    /// </summary>
    static readonly Clip s_hangingArms = PigClips.TiredWalk.Only("arm-front", "arm-back", "tool", "ear-front", "ear-back", "tail");

    /// <summary>
    /// Attack1 while he stands starts SlashStep for the legs and Slash for the arms; while he
    /// walks, the legs keep running and the arms alone strike. From Bored, a Whim of 0.7 leads to
    /// LookAround, 0.5 to Stretch and 0.3 back to Idle, so the higher limit must be listed first.
    /// No transition leads to GetUp, so it has to be started by name. The Exhausted layer begins at
    /// weight 0 and stays unseen until that is raised.
    /// </summary>
    public static readonly AnimatorController Controller = new()
    {
        Bools = ["IsWalking", "IsSprinting", "WithTorch", "Exhausted", "FullyExhausted"],
        Triggers = ["Attack1", "Attack2", "Recruit", "Order", "HandUp", "ThrowGrenade", "Fear", "KillVampire", "TakeDamage"],
        Floats = ["AttackSpeed=1", "Speed=1", "Whim"],
        States =
        {
            AnimatorState.Any
                .To("Stake", "KillVampire")
                .To("SlashStep", "!IsWalking & Attack1", fade: 0.06f)
                .To("SwingStep", "!IsWalking & Attack2", fade: 0.06f)
                .To("ThrowStep", "!IsWalking & ThrowGrenade")
                .To("OrderStep", "!IsWalking & Order"),
            Standing("Idle", PigClips.Idle)
                .To("Winded", "FullyExhausted", fade: 0.3f)
                .To("Bored", after: 2)
                .With(static () => new AnimationProbabilityBehaviour("Whim")),
            Standing("Winded", HeroClips.Winded).To("Idle", "!FullyExhausted", fade: 0.5f),
            Standing("Bored", PigClips.Idle).To("LookAround", "Whim > 0.6", after: 1).To("Stretch", "Whim > 0.4", after: 1).Then("Idle"),
            Standing("LookAround", PigClips.LookAround).Then("Idle"),
            Standing("Stretch", PigClips.Stretch).Then("Idle"),
            new AnimatorState("Run", PigClips.Run) { PaceBy = "Speed" }.To("Idle", "!IsWalking").To("Sprint", "IsSprinting"),
            new AnimatorState("Sprint", HeroClips.Sprint) { PaceBy = "Speed" }.To("Idle", "!IsWalking").To("Run", "!IsSprinting"),
            Step("SlashStep", PigClips.Slash, speedBy: "AttackSpeed"),
            Step("SwingStep", HeroClips.TorchSwing, speedBy: "AttackSpeed"),
            Step("ThrowStep", PigClips.Throw),
            Step("OrderStep", PigClips.Order),
            new AnimatorState("Stake", HeroClips.Stake).Then("Idle"),
            new AnimatorState("GetUp", HeroClips.GetUp).To("Run", "IsWalking", after: 0.7f).Then("Idle"),
        },
        Layers =
        [
            new AnimatorLayer("Weariness")
            {
                // Weary needs both exhaustion and walking, and losing either ends it: resting
                // fades it out slowly over 0.6, stopping quickly over 0.2.
                new AnimatorState("Strong").To("Weary", "FullyExhausted & IsWalking", fade: 0.4f),
                new AnimatorState("Weary", s_hangingArms).To("Strong", "!FullyExhausted", fade: 0.6f).To("Strong", "!IsWalking", fade: 0.2f),
            },
            new AnimatorLayer("Arms")
            {
                AnimatorState.Any.To("Throw", "ThrowGrenade"),
                YieldingToBlows(new AnimatorState("Free")).To("Call", "Recruit").To("Order", "Order").To("HandUp", "HandUp").To("Fear", "Fear"),
                Arms("Slash", PigClips.Slash, speedBy: "AttackSpeed"),
                Arms("Chop", PigClips.Chop, speedBy: "AttackSpeed"),
                Arms("Lean", HeroClips.TorchSwing, speedBy: "AttackSpeed"),
                new AnimatorState("Throw", PigClips.Throw.Without(s_legs)).Then("Free"),
                Arms("Call", PigClips.Call),
                Arms("Order", PigClips.Order),
                Arms("HandUp", HeroClips.HandUp),
                Arms("Fear", HeroClips.Fear),
            },
            new AnimatorLayer("Torch")
            {
                new AnimatorState("Bare").To("Reach", "WithTorch"),
                new AnimatorState("Reach", HeroClips.ReachTorch).Then("Hold", fade: 0.2f),
                new AnimatorState("Hold", PigClips.HoldTorch).To("Stow", "!WithTorch", fade: 0).To("Swing", "Attack2", fade: 0.06f)
                    .With(static () => new EnableTorchOnEnter()),
                new AnimatorState("Swing", HeroClips.TorchBlow) { SpeedBy = "AttackSpeed" }.To("Swing", "Attack2", fade: 0.06f).Then("Hold"),
                new AnimatorState("Stow", HeroClips.StowTorch).Then("Bare", fade: 0.2f).With(static () => new DisableTorchOnExit()),
            },
            new AnimatorLayer("Flame") { new AnimatorState("Flicker", HeroClips.Flicker) },
            new AnimatorLayer("Exhausted", weight: 0, adds: true)
            {
                new AnimatorState("Fresh").To("Tired", "Exhausted", fade: 0.4f),
                new AnimatorState("Tired", HeroClips.Pant).To("Fresh", "!Exhausted", fade: 0.6f),
            },
            Pieces.Wince(PigClips.Hurt, "TakeDamage"),
        ],
    };

    /// <summary>The exclamation mark above his head when he notices an enemy.</summary>
    public static readonly AnimatorController Mark = new()
    {
        Triggers = ["Appear"],
        States =
        {
            new AnimatorState("Hidden", HeroClips.MarkHidden).To("Shown", "Appear", fade: 0),
            new AnimatorState("Shown", HeroClips.MarkShown).Then("Hidden", fade: 0),
        },
    };

    /// <summary>
    /// Sprint is tested before Run, because a sprinting hero meets both conditions. These exits
    /// also come before those the caller adds, so setting off interrupts idling of any kind.
    /// </summary>
    static AnimatorState Standing(string name, Clip clip) =>
        new AnimatorState(name, clip).To("Sprint", "IsWalking & IsSprinting").To("Run", "IsWalking");

    /// <summary>
    /// Walking cuts the step short and hands the legs to Run; otherwise the clip ends in Idle. The
    /// arms are not affected, as they play on their own layer.
    /// </summary>
    static AnimatorState Step(string name, Clip clip, string speedBy = "") =>
        new AnimatorState(name, clip.Only(s_legs)) { SpeedBy = speedBy }.To("Run", "IsWalking").Then("Idle");

    /// <summary>
    /// A new blow may cut in on a gesture or on another blow. Throw is not built with this method,
    /// so blows do not interrupt it.
    /// </summary>
    static AnimatorState Arms(string name, Clip clip, string speedBy = "") =>
        YieldingToBlows(new AnimatorState(name, clip.Without(s_legs)) { SpeedBy = speedBy }).Then("Free");

    /// <summary>
    /// With a torch both Attack2 conditions are true, so Lean has to come before Chop. Without one,
    /// the first fails and Chop is played.
    /// </summary>
    static AnimatorState YieldingToBlows(AnimatorState state) => state
        .To("Slash", "Attack1", fade: 0.06f).To("Lean", "Attack2 & WithTorch", fade: 0.06f).To("Chop", "Attack2", fade: 0.06f);
}
