/*
 * Decides when an animation state may give way to another, from a text such as "speed>0.5&!hurt"
 * and a minimum for the time played. Prepare has to run first: it looks up the target state and
 * parses the text into conditions that hold parameter indexes. IsOpen then tests them against an
 * array of values, and TakeTriggers marks the triggers that were used.
 */
using System.Globalization;

namespace Fenholt.Engine;

/// <summary>A transition to another state, possible while all its conditions hold.</summary>
sealed class Transition(string to, string when, float after, float fade)
{
    Condition[] _conditions = [];

    public AnimatorState To { get; private set; } = null!;
    public float Fade => fade;

    public void Prepare(AnimatorController controller, AnimatorLayer layer)
    {
        To = layer.Find(to) ?? throw new ArgumentException($"Layer \"{layer.Name}\" has no state \"{to}\"");
        _conditions = [.. when.Split('&', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Select(text => Condition.Read(text, controller))];
        // Such a transition would be open from the start, because IsOpen would find nothing to
        // refuse it.
        if (_conditions.Length == 0 && after <= 0) throw new ArgumentException($"The transition to \"{to}\" has no condition");
    }

    public bool IsOpen(float[] values, double played)
    {
        if (played < after) return false;
        foreach (var condition in _conditions)
            if (!condition.Holds(values))
                return false;
        return true;
    }

    public bool TakesTrigger => Array.Exists(_conditions, static condition => condition.IsTrigger);

    public void TakeTriggers(float[] taken)
    {
        foreach (var condition in _conditions)
            if (condition.IsTrigger)
                taken[condition.Parameter] = 1;
    }

    readonly record struct Condition(int Parameter, bool IsTrigger, char Relation, float Value)
    {
        public static Condition Read(string text, AnimatorController controller)
        {
            // "speed>0.5" splits at index 5 into the parameter "speed" and the number 0.5. A text
            // without a relation is a flag, read below.
            var relation = text.IndexOfAny(['=', '<', '>']);
            if (relation > 0)
                return new Condition(controller.Find(text[..relation].Trim()), IsTrigger: false, text[relation],
                    float.Parse(text[(relation + 1)..], CultureInfo.InvariantCulture));
            var isNot = text[0] == '!';
            var parameter = controller.Find(text[(isNot ? 1 : 0)..]);
            var isTrigger = controller.Parameters[parameter].Kind == ParameterKind.Trigger;
            // "hurt" becomes hurt = 1 and "!hurt" becomes hurt = 0. The negated form does not
            // count as a trigger, because a trigger that is not set leaves nothing to take.
            return new Condition(parameter, isTrigger && !isNot, '=', isNot ? 0 : 1);
        }

        public bool Holds(float[] values) => Relation switch
        {
            '<' => values[Parameter] < Value,
            '>' => values[Parameter] > Value,
            _ => values[Parameter] == Value,
        };
    }
}
