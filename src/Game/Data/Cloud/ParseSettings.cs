using System.Globalization;

namespace Fenholt.Data;

/// <summary>True if a field of the cloud document has one of the values.</summary>
public sealed class ParseRule
{
    readonly List<string> _values = [];

    public ParseRule(string fieldName, params string[] values)
    {
        this.fieldName = fieldName;
        foreach (var value in values) AddFieldValueToPassRule(value);
    }

    public string fieldName { get; }
    public IReadOnlyList<string> values => _values;

    public bool isValueFitInRules(object? value) =>
        value is not null && _values.Contains(Convert.ToString(value, CultureInfo.InvariantCulture)!);

    public void AddFieldValueToPassRule(string value)
    {
        if (!_values.Contains(value)) _values.Add(value);
    }
}

/// <summary>A type, and the rules for it. It is used if any of the rules is true.</summary>
public sealed record ParseWhenSetting(Type targetType, params ParseRule[] rules);

/// <summary>Chooses the subtype of a record, because the cloud stores no type names.</summary>
public sealed class MultiTypesParseSettings(Type targetType, params ParseWhenSetting[] parseSettings)
{
    public Type targetType { get; } = targetType;

    public Type getCorrectObjectType(IReadOnlyDictionary<string, object?> Obj, Type defaultType) =>
        Array.Find(parseSettings, setting => checkApplyRules(setting.rules, Obj))?.targetType ?? defaultType;

    public static bool checkApplyRules(ParseRule[] rules, IReadOnlyDictionary<string, object?> Obj) =>
        Array.Exists(rules, rule => Obj.TryGetValue(rule.fieldName, out var value) && rule.isValueFitInRules(value));
}

public sealed class ParseSettings
{
    public static ParseSettings DefaultInstance => new();

    public List<MultiTypesParseSettings> multiTypesSettings { get; } = [];

    public void AddParseSetting(MultiTypesParseSettings setting) => multiTypesSettings.Add(setting);

    public bool needToApplySettingsToType(Type type) => Find(type) is not null;

    public Type getCorrectTypeForObject(IReadOnlyDictionary<string, object?> data, Type parentType) =>
        needToApplySettingsToType(parentType) ? Find(parentType)!.getCorrectObjectType(data, parentType) : parentType;

    MultiTypesParseSettings? Find(Type type) => multiTypesSettings.Find(setting => setting.targetType == type);
}
