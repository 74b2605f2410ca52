namespace Fenholt.Buildings;

/// <summary>Remembers on this device what the player last had a kind of workplace make: the next one that he builds begins with it.</summary>
public sealed class ToolStateSaver(Preferences preferences)
{
    public void CreateNewSave(string structureID, InstrumentForUnit tool) => preferences.SetInt(KeyOf(structureID), (int)tool);

    /// <summary>A pitchfork for those who never had to choose.</summary>
    public InstrumentForUnit GetSavedTool(string structureID) =>
        (InstrumentForUnit)preferences.GetInt(KeyOf(structureID), (int)InstrumentForUnit.PitchFork);

    static string KeyOf(string structureID) => $"Tool_Of_{structureID}";
}
