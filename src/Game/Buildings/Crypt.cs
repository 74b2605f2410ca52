namespace Fenholt.Buildings;

/// <summary>Where vampires spend the day.</summary>
public class Crypt : Component;
