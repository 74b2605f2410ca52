/*
 * Creates the configured template through the container, asking for a spawn point anew at each
 * click.
 */
namespace Fenholt.Developer;

public sealed class SpawnTemplateCheat : CheatWithButton
{
    public required Template _template;

    Container _container = null!;
    CheatSpawnPointProvider _spawnPointProvider = null!;

    /// <summary>
    /// The title reads the template's name, so the template must be set before this is called.
    /// </summary>
    public override ButtonInfo ButtonInfo => Info($"Spawn {_template.Name}");

    [Inject]
    void Construct(Container container, CheatSpawnPointProvider spawnPointProvider) => (_container, _spawnPointProvider) = (container, spawnPointProvider);

    protected override void OnButtonClicked() => _container.Create(_template, _spawnPointProvider.GetSpawnPoint());
}
