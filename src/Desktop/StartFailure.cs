namespace Fenholt.Desktop;

/// <summary>A reason not to start that the player can do something about: its message is all they see.</summary>
sealed class StartFailure(string message) : Exception(message);
