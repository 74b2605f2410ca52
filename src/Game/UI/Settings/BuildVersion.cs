/*
 * Writes the host's version into this object's label on the first run.
 */
namespace Fenholt.UI;

public sealed class BuildVersion : Component
{
    AppHost _host = null!;

    [Inject]
    void Construct(AppHost host) => _host = host;

    protected override void OnFirstRun() => Require<Label>().Phrase = Phrase.Of("settings.version", ("version", _host.Version));
}
