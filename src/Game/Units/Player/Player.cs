namespace Fenholt.Units;

/// <summary>The hero whom the player walks through a level.</summary>
public class Player : Component
{
    public string _heroId = "warrior";

    public string heroId => _heroId;
}
