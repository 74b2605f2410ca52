namespace Fenholt.Developer;

/// <summary>Only for editing a scene. It removes itself when the scene runs.</summary>
public sealed class ImmortalityModule : Component
{
    public required Player player;
    public required Image ImmortalButImage;

    protected override void OnFirstRun() => Object.Destroy();

    public void ChangeMode()
    {
        player.IsImmortal = !player.IsImmortal;
        ImmortalButImage.Color = player.IsImmortal ? new(0, 1, 0) : Color.White;
    }
}
