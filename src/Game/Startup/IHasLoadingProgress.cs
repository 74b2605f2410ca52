namespace Fenholt.Startup;

public interface IHasLoadingProgress
{
    /// <param name="progress">From 0 to 1.</param>
    public delegate void onProgressChanged(float progress, Phrase actionName);

    event onProgressChanged? onInitProgressChange;

    event Action? onOperationFinished;
}
