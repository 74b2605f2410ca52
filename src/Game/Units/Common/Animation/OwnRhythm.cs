namespace Fenholt.Units;

/// <summary>Starts each figure's clips at a random point, so that a group neither breathes nor steps in time.</summary>
public sealed class OwnRhythm : Component
{
    public string parameter = "Beat";

    protected override void OnEnabled() => Require<Animator>().SetFloat(parameter, World.Random.Value);
}
