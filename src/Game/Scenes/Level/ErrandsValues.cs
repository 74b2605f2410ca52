namespace Fenholt.Scenes;

static class ErrandsValues
{
    /// <summary>Between the fire and the town hall, away from the buttons of both.</summary>
    public const float ElderPlace = -5;

    /// <summary>How many he has for one day.</summary>
    public const int EachDay = 2;

    public const float LetterWait = 0.02f;
    public static readonly Color Done = Color.Hex("#b8e07a");
}
