/*
 * Drives one small archer state machine through triggers, bools and time, and checks the states it
 * reaches and the events it raises. The clips and the controller are static tables shared by the
 * tests, while the Animator, its world and the list of heard events are new for each test. A test
 * sets parameters first and then runs the world, because transitions happen in its steps.
 */
namespace Fenholt.Engine.Tests;

public class AnimatorTests
{
    static readonly Clip s_idle = new("Idle", 1);
    /// <summary>
    /// Event times are fractions of the clip's length: in a cycle of 0.5 seconds, "right" comes
    /// after 0.25 seconds.
    /// </summary>
    static readonly Clip s_walk = new("Walk", 0.5) { { 0, "left" }, { 0.5, "right" } };
    static readonly Clip s_shot = new("Shot", 1, loops: false) { { 0.6, "release", "arrow" } };

    /// <summary>
    /// To leaves a state on a condition, and Then leaves it when the clip ends. The order of
    /// transitions counts: Any names Die before Hurt, so Dead wins if both are set. The Face layer
    /// reacts to Hurt on its own, next to the main states.
    /// </summary>
    static readonly AnimatorController s_archer = new()
    {
        Bools = ["Walk"],
        Triggers = ["Shoot", "StopShoot", "Hurt", "Die"],
        Floats = ["ReloadSpeed=1"],
        States =
        {
            new AnimatorState("Idle", s_idle) { Drops = ["StopShoot"] }.To("Shoot", "Shoot").To("Walk", "Walk"),
            new AnimatorState("Walk", s_walk).To("Idle", "!Walk"),
            new AnimatorState("Shoot", s_shot) { SpeedBy = "ReloadSpeed" }.To("Idle", "StopShoot").Then("Idle"),
            new AnimatorState("Hurt", s_shot).Then("Idle"),
            new AnimatorState("Dead", s_shot) { IsFinal = true },
            AnimatorState.Any.To("Dead", "Die").To("Hurt", "Hurt"),
        },
        Layers =
        [
            new AnimatorLayer("Face", adds: true)
            {
                new AnimatorState("Calm").To("Pain", "Hurt"),
                new AnimatorState("Pain", s_walk).Then("Calm"),
            },
        ],
    };

    readonly List<string> _heard = [];
    readonly Animator _archer;
    readonly World _world;

    public AnimatorTests()
    {
        _archer = new Animator
        {
            Controller = s_archer,
            Events = { { "left", () => _heard.Add("left") }, { "right", () => _heard.Add("right") }, { "release", _heard.Add } },
        };
        _world = TestWorld.With(new SceneObject("Archer") { Components = { _archer } });
    }

    /// <summary>
    /// The state of the main layer. Face is layer 1.
    /// </summary>
    string State => _archer.StateOf().Name;

    [Fact]
    public void A_trigger_that_a_state_drops_does_not_affect_the_next_state()
    {
        // Idle drops this trigger. If it stayed set, it would end Shoot at once, before the arrow
        // is released at 0.6 seconds.
        _archer.SetTrigger("StopShoot");
        _world.Run(0.1f);
        _archer.SetTrigger("Shoot");
        _world.Run(1.5f);
        Assert.Equal(["arrow"], _heard);
        Assert.Equal("Idle", State);
    }

    [Fact]
    public void A_trigger_stays_set_until_a_transition_uses_it_or_it_is_reset()
    {
        _archer.SetBool("Walk", true);
        _world.Run(0.1f);
        _archer.SetTrigger("Shoot");
        _world.Run(0.5f);
        // Walk has no transition for Shoot, so the trigger waits. Once Walk is false, the archer
        // passes through Idle, and the transition to Shoot uses it up.
        Assert.Equal(("Walk", true), (State, _archer.GetBool("Shoot")));
        _archer.SetBool("Walk", false);
        _world.Run(0.1f);
        Assert.Equal(("Shoot", false), (State, _archer.GetBool("Shoot")));
        _world.Run(2);

        _archer.SetTrigger("Shoot");
        _archer.ResetTrigger("Shoot");
        _world.Run(0.1f);
        Assert.Equal("Idle", State);
    }

    [Theory]
    [InlineData(0.001f)]
    [InlineData(0.0999f)]
    public void Every_cycle_raises_each_event_once_at_any_frame_rate(float frame)
    {
        _archer.SetBool("Walk", true);
        // This step makes the change from Idle to Walk. The loop then walks for 4.95 to just under
        // 5 seconds: the tenth "right" is due at 4.75 and an eleventh "left" only at 5, so exactly
        // ten pairs are heard.
        _world.Step(frame);
        for (double time = 0; time < 4.95; time += frame) _world.Step(frame);
        Assert.Equal(Enumerable.Repeat<string[]>(["left", "right"], 10).SelectMany(step => step), _heard);
    }

    [Fact]
    public void A_final_state_ignores_triggers_until_the_object_is_activated_again()
    {
        _archer.SetTrigger("Hurt");
        _archer.SetTrigger("Die");
        _archer.SetFloat("ReloadSpeed", 3);
        _world.Run(0.1f);
        // Both triggers were set in the same step. The main layer took Die, yet Face still saw
        // Hurt.
        Assert.Equal(("Dead", "Pain"), (State, _archer.StateOf(1).Name));
        _world.Run(2);
        _archer.SetTrigger("Hurt");
        _world.Run(0.1f);
        // Pain has ended by itself in the meantime. The new Hurt does not bring it back, so the
        // final state of the main layer holds Face still, too.
        Assert.Equal(("Dead", "Calm"), (State, _archer.StateOf(1).Name));

        _archer.Object.SetActive(false);
        _archer.SetBool("Walk", true);
        _archer.Object.SetActive(true);
        _world.Run(0.1f);
        // Walk was set while the object was inactive and is kept, whereas ReloadSpeed has gone
        // from 3 back to its starting value of 1.
        Assert.Equal(("Walk", 1f), (State, _archer.GetFloat("ReloadSpeed")));
    }

    [Fact]
    public void A_wrong_name_in_the_table_is_reported_on_first_use()
    {
        var wrong = new AnimatorController { Bools = ["Walk"], States = { new AnimatorState("Idle", s_idle).To("Idle", "Wlak") } };
        Assert.Throws<ArgumentException>(() => new Animator { Controller = wrong });
    }
}
