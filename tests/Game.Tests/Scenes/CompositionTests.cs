/*
 * Inspects the game's assembly by reflection for two slips. One test builds each template, trade
 * pig and building kind and looks for required references that are null. The other reads the
 * bytecode of the methods and constructors to collect the types they create, then lists Component
 * classes that are missing from them. Both gather their findings first and show them all in the
 * failure message.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace Fenholt.Tests;

/// <summary>Finds mistakes that the compiler cannot see: components that are never created, and references that are never set.</summary>
public class CompositionTests
{
    static readonly NullabilityInfoContext s_types = new();

    [Fact]
    public void Components_get_all_required_references()
    {
        var holes = new SortedSet<string>();
        foreach (var (name, thing) in Everything())
            foreach (var component in Inside(thing))
                foreach (var link in component.GetType().GetFields().Where(static x => !x.IsStatic && !x.FieldType.IsValueType))
                    if (s_types.Create(link).ReadState == NullabilityState.NotNull && link.GetValue(component) is null)
                        holes.Add($"{component.GetType().Name}.{link.Name} in {name}");
        // Exceptions are matched by their whole text, so renaming a component, field or template
        // makes its entry useless.
        holes.ExceptWith(s_untied);
        Assert.True(holes.Count == 0, string.Join("\n", holes));
    }

    [Fact]
    public void Every_component_is_created_somewhere()
    {
        var made = MadeByTheGame();
        var idle = typeof(Templates).Assembly.GetTypes()
            .Where(x => x.IsSubclassOf(typeof(Component)) && !x.IsAbstract && !made.Contains(x))
            .Select(static x => $"{x.Namespace}.{x.Name}").Order().ToList();
        Assert.True(idle.Count == 0, string.Join("\n", idle));
    }

    /// <summary>One of each object that a scene can create.</summary>
    static IEnumerable<(string Name, SceneObject Thing)> Everything() =>
    [
        .. typeof(Templates).GetFields().Where(static x => x.FieldType == typeof(Template)).Select(static x => (x.Name, ((Template)x.GetValue(null)!).Build())),
        .. Trades.All.Select(static trade => (trade.Id, trade.Pig.Build())),
        .. BuildingKinds.All.Select(static kind => (kind.Type, kind.Build())),
    ];

    static IEnumerable<Component> Inside(SceneObject thing) => [.. thing.Components, .. thing.Children.SelectMany(Inside)];

    /// <summary>All types that any method of the game creates, with "new" or as a type argument, for example that of Add.</summary>
    static HashSet<Type> MadeByTheGame()
    {
        // DeclaredOnly keeps inherited methods out, since they are read with the type that
        // declares them.
        const BindingFlags All = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance;
        var made = new HashSet<Type>();
        foreach (var type in typeof(Templates).Assembly.GetTypes())
            foreach (var method in type.GetMethods(All).Concat<MethodBase>(type.GetConstructors(All)))
                foreach (var called in CalledBy(method))
                {
                    if (called.IsConstructor) made.Add(called.DeclaringType!);
                    else if (called is MethodInfo { IsGenericMethod: true, Name: "Add" } add) made.UnionWith(add.GetGenericArguments());
                }
        return made;
    }

    static IEnumerable<MethodBase> CalledBy(MethodBase method)
    {
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        // Tokens inside generic code can only be resolved with the type arguments of their owner.
        var typeArguments = method.DeclaringType is { IsGenericType: true } owner ? owner.GetGenericArguments() : null;
        var methodArguments = method.IsGenericMethod ? method.GetGenericArguments() : null;
        for (var at = 0; at < code.Length;)
        {
            // Byte 0xFE opens a two-byte instruction: 0xFE followed by 0x01 becomes the key
            // 0xFE01.
            var step = s_steps[code[at] == 0xFE ? 0xFE00 | code[at + 1] : code[at]];
            at += step.Size;
            if (step == OpCodes.Newobj || step == OpCodes.Call || step == OpCodes.Callvirt)
            {
                var called = method.Module.ResolveMethod(BitConverter.ToInt32(code, at), typeArguments, methodArguments)!;
                // Constructors reached by a plain call are left out: a derived class calls its
                // base's that way, which does not create a base object.
                if (step == OpCodes.Newobj || !called.IsConstructor) yield return called;
            }
            // The operand must be skipped exactly, or the next byte would be misread as an
            // instruction. A switch holds a count and that many targets of four bytes: three
            // targets take 4 + 4 * 3 = 16.
            at += step.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, at),
                _ => 4,
            };
        }
    }

    /// <summary>
    /// Value is a signed short, so it passes through ushort to keep two-byte codes positive, as
    /// CalledBy looks them up.
    /// </summary>
    static readonly Dictionary<int, OpCode> s_steps = typeof(OpCodes).GetFields()
        .Select(static x => (OpCode)x.GetValue(null)!).ToDictionary(static x => (int)(ushort)x.Value);

    static readonly string[] s_untied =
    [
        "RecruitPig.stateManager in Stump", // Needs none, because it makes no decisions until it has been recruited.
    ];
}
