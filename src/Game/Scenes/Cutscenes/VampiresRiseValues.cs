namespace Fenholt.Scenes;

static class VampiresRiseValues
{
    /// <summary>What the crypt lends to the scene.</summary>
    public const string Light = "light", Floor = "crypt";

    public const float SignX = 4.5f;

    /// <summary>Seconds: until the light leaves the sign, on its way to the first coffin, at each of them, and until somebody stands.</summary>
    public const float Begins = 0.6f, Glide = 1, Each = 1.3f, Rising = 1.1f;

    /// <summary>Seconds before the end in which they spread their arms.</summary>
    public const float Threat = 1.2f;
    public const float Lasts = Begins + Glide + 3 * Each + Threat;

    /// <summary>Of the eye, from the floor and from the actors.</summary>
    public const float EyeHeight = 3.2f, Near = 15;

    /// <summary>Degrees, on the back.</summary>
    public const float Lying = 88;

    public static string Vampire(int number) => $"vampire {number + 1}";
}
