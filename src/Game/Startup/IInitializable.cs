namespace Fenholt.Startup;

/// <summary>How an asynchronous operation of start-up ended.</summary>
public enum OperationEndStatus { Success, Failed, FailedWithException, Cancelled }

/// <summary>A service that is initialised at start-up, before the menu opens.</summary>
public interface IInitializable
{
    Task<OperationEndStatus> Initialize();

    /// <summary>Whether the start ends with an error if this service fails.</summary>
    bool criticalService { get; }
}
