using System.Runtime.InteropServices;
using Fenholt.Engine;

namespace Fenholt.Desktop;

/// <summary>Lets the game save and quit normally on Ctrl+C or when the computer shuts down.</summary>
sealed class EndSignals : IDisposable
{
    readonly List<PosixSignalRegistration> _signals = [];

    public EndSignals(AppHost host)
    {
        foreach (var signal in (PosixSignal[])[PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP])
            _signals.Add(PosixSignalRegistration.Create(signal, context =>
            {
                context.Cancel = true;
                host.Quit();
            }));
    }

    public void Dispose() => _signals.ForEach(static signal => signal.Dispose());
}
