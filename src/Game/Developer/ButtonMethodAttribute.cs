using System.Reflection;

namespace Fenholt.Developer;

/// <summary>Adds a button for a component's method to the cheats panel.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ButtonMethodAttribute(string title) : Attribute
{
    const BindingFlags OfObject = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    public string Title { get; } = title;

    /// <summary>Creates a row for each marked method of a component.</summary>
    public static IEnumerable<ICheatView> RowsOf(Component component)
    {
        foreach (var method in component.GetType().GetMethods(OfObject))
        {
            if (method.GetCustomAttribute<ButtonMethodAttribute>() is not { } mark) continue;
            var row = new CheatButtonView(1, mark.Title, 0.5f);
            row.OnClick += method.CreateDelegate<Action>(component);
            yield return row;
        }
    }
}
