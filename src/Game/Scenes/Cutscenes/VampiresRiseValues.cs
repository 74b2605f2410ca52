namespace Fenholt.Scenes;

static class VampiresRiseValues
{
    /// <summary>Objects of the crypt that the cutscene uses.</summary>
    public const string Light = "light", Floor = "crypt";

    public const float SignX = 4.5f;

    /// <summary>Seconds: until the light leaves the pentagram, for its way to the first coffin, at each coffin, and until a vampire stands.</summary>
    public const float Begins = 0.6f, Glide = 1, Each = 1.3f, Rising = 1.1f;

    /// <summary>Seconds before the end at which the vampires spread their arms.</summary>
    public const float Threat = 1.2f;
    public const float Lasts = Begins + Glide + 3 * Each + Threat;

    /// <summary>Height of the camera above the floor, and its distance from the vampires.</summary>
    public const float EyeHeight = 3.2f, Near = 15;

    /// <summary>Angle in degrees, for lying on the back.</summary>
    public const float Lying = 88;

    public static string Vampire(int number) => $"vampire {number + 1}";
}
