namespace Fenholt.Data;

/// <summary>Records keep times in whole milliseconds, the game counts in seconds.</summary>
static class Milliseconds
{
    public static float ToSeconds(float milliseconds) => milliseconds / 1000;
    public static int FromSeconds(float seconds) => (int)(seconds * 1000);
}
