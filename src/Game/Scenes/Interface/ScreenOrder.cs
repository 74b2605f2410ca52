namespace Fenholt.Scenes;

/// <summary>The drawing order of the screens. Higher ones are in front.</summary>
public static class ScreenOrder
{
    public const int Level = 10, Choice = 30, Outcome = 40, Counters = 50, Tutorial = 60, Loss = 70;
    public const int Inventory = 105, Menu = 120, Settings = 122, Question = 125, Loading = 130, Program = 140;
}
