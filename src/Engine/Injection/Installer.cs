namespace Fenholt.Engine;

/// <summary>A component that registers services before anything in its scene is injected.</summary>
public abstract class Installer : Component
{
    protected Bindings Bindings { get; private set; } = null!;

    public abstract void InstallBindings();

    internal void Install(Bindings bindings)
    {
        Bindings = bindings;
        InstallBindings();
    }

    /// <summary>The installers below an object in tree order, except those that belong to nested containers.</summary>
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

/// <summary>Registers one existing object.</summary>
/// <param name="isEager">Whether it is injected at once instead of on first use.</param>
public abstract class Installer<T>(T thing, bool isEager = false) : Installer where T : class
{
    public sealed override void InstallBindings()
    {
        var binding = Bindings.Bind(thing);
        if (isEager) binding.Eagerly();
    }
}

/// <summary>Gives its object and everything below it their own container.</summary>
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
