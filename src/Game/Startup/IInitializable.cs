namespace Fenholt.Startup;

/// <summary>How an asynchronous operation of start-up ended.</summary>
public enum OperationEndStatus { Success, Failed, FailedWithException, Cancelled }

/// <summary>A service that start-up brings to life before the first menu.</summary>
public interface IInitializable
{
    Task<OperationEndStatus> Initialize();

    /// <summary>The game cannot go on without it.</summary>
    bool criticalService { get; }
}
