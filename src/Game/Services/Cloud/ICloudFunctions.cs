namespace Fenholt.Services;

/// <summary>Functions that run in the cloud for the signed-in user.</summary>
public interface ICloudFunctions
{
    /// <returns>The answer, in the field types of <see cref="IDocumentDatabase"/>.</returns>
    Task<object?> CallAsync(string name, IReadOnlyDictionary<string, object?> argument);
}
