namespace Fenholt.Engine;

/// <summary>A component that binds one group of services before anything in its scene is injected.</summary>
public abstract class Installer : Component
{
    protected Bindings Bindings { get; private set; } = null!;

    public abstract void InstallBindings();

    internal void Install(Bindings bindings)
    {
        Bindings = bindings;
        InstallBindings();
    }

    /// <summary>The installers of a tree in tree order, without those of containers further down.</summary>
    internal static IEnumerable<Installer> In(SceneObject target)
    {
        foreach (var component in target.ComponentList)
            if (component is Installer installer)
                yield return installer;
        foreach (var child in target.Transform.ChildList)
            if (child.Object.Get<ContainerScope>() is null)
                foreach (var installer in In(child.Object))
                    yield return installer;
    }
}

/// <summary>Binds one thing that stands already.</summary>
/// <param name="isEager">It is asked for at once, and not when somebody needs it.</param>
public abstract class Installer<T>(T thing, bool isEager = false) : Installer where T : class
{
    public sealed override void InstallBindings()
    {
        var binding = Bindings.Bind(thing);
        if (isEager) binding.Eagerly();
    }
}

/// <summary>Gives its object and everything below it a container of their own.</summary>
public sealed class ContainerScope : Component
{
    internal Container? Container { get; private set; }

    internal Container Open(Container parent)
    {
        if (Container is not null) return Container;
        Container = parent.Open(Object.Scene, bindings =>
        {
            foreach (var installer in Installer.In(Object)) installer.Install(bindings);
        });
        Container.MakeEager();
        return Container;
    }

    protected override void OnDestroyed() => Container?.Dispose();
}
