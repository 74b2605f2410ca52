/*
 * Turns the marked fields, properties and methods of a class into a list of steps and replays it
 * on each object to fill. Container.Inject fetches the cached plan with Of and passes Carry a
 * callback that finds each service. Reflection searches the class only while the plan is built;
 * later objects of the same type reuse its steps.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Fenholt.Engine;

/// <summary>The marked members of a class, those of its base classes first. Each class is searched once.</summary>
sealed class InjectionPlan
{
    /// <summary>
    /// DeclaredOnly keeps inherited members from being listed again at each level. Private members
    /// of a base class are found when the loop reaches that class.
    /// </summary>
    const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, InjectionPlan> s_known = new();

    readonly List<Step> _steps = [];

    InjectionPlan(Type type)
    {
        // Walks upwards but inserts at the front, so base members are filled before a derived
        // class's methods run.
        for (var level = type; level is not null && level != typeof(object) && level != typeof(Component); level = level.BaseType)
            _steps.InsertRange(0, StepsOf(level));
    }

    public static InjectionPlan Of(Type type) => s_known.GetOrAdd(type, static key => new InjectionPlan(key));

    public void Carry(object target, Func<Type, bool, object?> resolve)
    {
        foreach (var step in _steps)
        {
            var values = new object?[step.Needs.Length];
            // Earlier steps are already carried out here, so a failing lookup leaves the object
            // partly filled.
            for (var i = 0; i < values.Length; i++) values[i] = resolve(step.Needs[i], step.Optional);
            step.Give(target, values);
        }
    }

    static IEnumerable<Step> StepsOf(Type level)
    {
        foreach (var field in level.GetFields(Declared))
            if (MarkOf(field) is { } mark)
                yield return new Step([field.FieldType], mark.Optional, (target, values) => field.SetValue(target, values[0]));
        foreach (var property in level.GetProperties(Declared))
            if (MarkOf(property) is { } mark)
                yield return new Step([property.PropertyType], mark.Optional, (target, values) => property.SetValue(target, values[0]));
        // Methods come after fields and properties, so they can use them. Overrides are skipped
        // because invoking the marked base method already runs the override; a mark only on the
        // override has no effect.
        foreach (var method in level.GetMethods(Declared))
            if (MarkOf(method) is { } mark && method.GetBaseDefinition() == method)
                yield return new Step([.. method.GetParameters().Select(parameter => parameter.ParameterType)], mark.Optional,
                    (target, values) => method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, values, null));
    }

    /// <summary>Hardly any member has the attribute, and checking for it is faster than reading it.</summary>
    static InjectAttribute? MarkOf(MemberInfo member) =>
        member.IsDefined(typeof(InjectAttribute), inherit: false) ? member.GetCustomAttribute<InjectAttribute>(inherit: false) : null;

    /// <summary>
    /// Give expects its values in the order of Needs: one for a field or property, one per
    /// parameter for a method.
    /// </summary>
    sealed record Step(Type[] Needs, bool Optional, Action<object, object?[]> Give);
}
