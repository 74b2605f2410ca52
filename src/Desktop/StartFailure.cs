namespace Fenholt.Desktop;

/// <summary>A problem at the start that the player can solve. Only its message is shown.</summary>
sealed class StartFailure(string message) : Exception(message);
