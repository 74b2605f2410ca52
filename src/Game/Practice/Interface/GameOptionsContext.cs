/*
 * Finds an option, with the index of its current value, by a linear search for its type.
 */
namespace Fenholt.Practice;

public enum ConfigType { Music, Sound, Language }

public sealed class GameOptionConfig
{
    public int _currentValueIndex;
    public required ConfigType GetConfigType { get; init; }
}

/// <summary>The options of the keyboard menus by type.</summary>
public sealed class GameOptionsContext : Component
{
    public GameOptionConfig[] _optionsConfig = [];

    /// <summary>
    /// The first match wins if a type is listed twice; null means that none has it.
    /// </summary>
    public GameOptionConfig? GetOptionConfig(ConfigType configType) => Array.Find(_optionsConfig, option => option.GetConfigType == configType);
}
