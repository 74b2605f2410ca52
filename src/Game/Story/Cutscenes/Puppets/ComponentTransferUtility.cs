/*
 * Moves a component by creating a new instance of its type, filling it through reflection, adding
 * it to the target and destroying the source. Callers must go on with the returned instance,
 * because the source does not survive. The copy is shallow, so objects that the fields refer to
 * are shared.
 */
using System.Diagnostics.CodeAnalysis;
using System.Reflection;

namespace Fenholt.Story;

/// <summary>Moves a component with all its values to another object.</summary>
public static class ComponentTransferUtility
{
    const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    [return: NotNullIfNotNull(nameof(sourceComponent))]
    public static Component? TransferComponent(Component? sourceComponent, SceneObject targetObject)
    {
        if (sourceComponent is null) return null;
        var moved = (Component)Activator.CreateInstance(sourceComponent.GetType())!;
        CopyFieldsAndProperties(sourceComponent, moved);
        targetObject.Add(moved);
        sourceComponent.Destroy();
        return moved;
    }

    public static T? TransferComponent<T>(SceneObject sourceObject, SceneObject targetObject) where T : Component =>
        (T?)TransferComponent(sourceObject.Get<T>(), targetObject);

    /// <summary>Does not copy fields of the base class, such as the component's place in the frame loop.</summary>
    public static void CopyFieldsAndProperties(Component source, Component target)
    {
        // Walks up level by level, because reflection does not return the private fields of a base
        // class from a derived type. Auto-properties are copied through their backing fields.
        for (var level = source.GetType(); level != typeof(Component); level = level!.BaseType)
            foreach (var field in level!.GetFields(OwnFields))
                if (field.DeclaringType!.IsInstanceOfType(target))
                    field.SetValue(target, field.GetValue(source));
        target.Enabled = source.Enabled;
    }
}
