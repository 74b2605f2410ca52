/*
 * Walks an entry and a .NET type side by side: simple types check the value, collections check
 * their children and records match keys to fields. Verify and its two helpers call each other
 * until the tree ends, and the first mismatch throws. Keys that are absent raise nothing here.
 */
using System.Reflection;

namespace Fenholt.Tests;

/// <summary>
/// Compares an entry with the class into which the game loads it. Loading ignores unknown keys and
/// fills missing ones with 0, so a misspelt key would go unnoticed.
/// </summary>
static class RecordShape
{
    public static void Verify(Entry entry, Type type)
    {
        if (type == typeof(int)) _ = entry.Whole;
        else if (type == typeof(float) || type == typeof(double)) _ = entry.Number;
        else if (type == typeof(bool)) _ = entry.Value as bool? ?? throw entry.Fault("must be true or false");
        else if (type == typeof(string)) _ = entry.Text;
        else if (type.IsGenericType) VerifyAll(entry, type.GetGenericArguments()[^1]);
        else if (entry.Value is not null) VerifyFields(entry, type == typeof(ItemDataConfig) ? ItemKind(entry) : type);
    }

    static void VerifyAll(Entry entry, Type type)
    {
        foreach (var child in entry.Entries) Verify(child, type);
    }

    static void VerifyFields(Entry entry, Type record)
    {
        // A lookup returns an empty sequence for an unknown key, which leads to the fault below.
        var fields = record.GetFields().ToLookup(DataObjectFieldAttribute.Of, field => field.FieldType);
        foreach (var child in entry.Entries)
            Verify(child, fields[child.Key].FirstOrDefault() ?? throw child.Fault($"is no key of {record.Name}"));
    }

    static Type ItemKind(Entry item) => item["type"].Text switch
    {
        DataStrings.Items.Types.weapon or DataStrings.Items.Types.consumable => typeof(WeaponItemDataConfig),
        DataStrings.Items.Types.armour or DataStrings.Items.Types.helmet or DataStrings.Items.Types.bracers => typeof(ArmourItemDataConfig),
        _ => throw item["type"].Fault("is no item type"),
    };
}
