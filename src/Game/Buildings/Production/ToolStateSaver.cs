namespace Fenholt.Buildings;

/// <summary>Saves the product that the player last chose for a kind of workplace. The next one of this kind starts with it.</summary>
public sealed class ToolStateSaver(Preferences preferences)
{
    public void CreateNewSave(string structureID, InstrumentForUnit tool) => preferences.SetInt(KeyOf(structureID), (int)tool);

    /// <summary>A pitchfork if the player has never chosen.</summary>
    public InstrumentForUnit GetSavedTool(string structureID) =>
        (InstrumentForUnit)preferences.GetInt(KeyOf(structureID), (int)InstrumentForUnit.PitchFork);

    static string KeyOf(string structureID) => $"Tool_Of_{structureID}";
}
