/*
 * Reads the instance constructors of a type by reflection, public or not, and filters that one
 * array by attribute or visibility.
 */
using System.Reflection;
using Autofac.Core.Activators.Reflection;

namespace Fenholt.Engine;

/// <summary>The marked constructor where there is one, else all public ones.</summary>
sealed class InjectedConstructors : IConstructorFinder
{
    public ConstructorInfo[] FindConstructors(Type targetType)
    {
        var all = targetType.GetConstructors(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic);
        var marked = Array.FindAll(all, constructor => constructor.IsDefined(typeof(InjectAttribute)));
        // A class with neither marked nor public constructors gives an empty array.
        return marked.Length > 0 ? marked : Array.FindAll(all, constructor => constructor.IsPublic);
    }
}
