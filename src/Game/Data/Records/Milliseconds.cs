namespace Fenholt.Data;

/// <summary>Converts times: records store whole milliseconds, the game uses seconds.</summary>
static class Milliseconds
{
    public static float ToSeconds(float milliseconds) => milliseconds / 1000;
    public static int FromSeconds(float seconds) => (int)(seconds * 1000);
}
